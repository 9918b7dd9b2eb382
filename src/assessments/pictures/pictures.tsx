import type { ComponentChildren } from 'preact';
import { cell, panel, purple, white } from './colours';
import { DrawFigure, type Figure, tellFigure } from './figures';
import type { Picture } from './model';
import { word } from './words';

/** The side of the square in which every question is drawn. */
export const side = 316;

export const Panel = ({ children }: { children: ComponentChildren }) => (
  <>
    <rect width={side} height={side} rx={28} fill={panel} />
    {children}
  </>
);

interface BoxProps {
  x: number;
  y: number;
  width: number;
  height?: number;
  /** Nothing stands for the gap. */
  figure: Figure | null;
}

/** A cell with its figure in the middle, or the gap that is asked for. */
export function Box({ x, y, width, height = width, figure }: BoxProps) {
  const size = Math.min(width, height);
  return (
    <g transform={`translate(${x + width / 2} ${y + height / 2})`}>
      <rect
        x={-width / 2}
        y={-height / 2}
        width={width}
        height={height}
        rx={size * 0.2}
        fill={figure ? cell : white}
      />
      {figure ? (
        <g transform={`scale(${(size * 0.88) / 100})`}>
          <DrawFigure figure={figure} />
        </g>
      ) : (
        <text y={size * 0.2} text-anchor="middle" font-size={size * 0.56} font-weight="700" fill={purple}>
          ?
        </text>
      )}
    </g>
  );
}

function Matrix({ cells }: { cells: (Figure | null)[] }) {
  return cells.map((figure, i) => (
    <Box key={i} x={10 + (i % 3) * 100} y={10 + Math.floor(i / 3) * 100} width={96} figure={figure} />
  ));
}

export const DrawPicture = ({ picture }: { picture: Picture }) => (
  <Panel>
    <Matrix {...picture} />
  </Panel>
);

const tellCell = (figure: Figure | null) => (figure ? tellFigure(figure) : word('gap'));

export const tellPicture = ({ cells }: Picture): string => cells.map(tellCell).join('; ');
