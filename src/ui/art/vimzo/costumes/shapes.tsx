import type { ComponentChildren } from 'preact';
import { Inside } from '../../Shaded';
import { awake, ink } from '../body';

/** The outline of an ellipse. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;

/** The outline of a box with round corners. */
export const box = (x: number, y: number, width: number, height: number, radius: number) => {
  const corner = `a${radius} ${radius} 0 0 1`;
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${across}${corner} ${radius} ${radius}v${down}${corner} ${-radius} ${radius}` +
    `h${-across}${corner} ${-radius} ${-radius}v${-down}${corner} ${radius} ${-radius}z`
  );
};

interface LineProps {
  d: string;
  color: string;
  width?: number;
  opacity?: number;
}

export function Line({ d, color, width = 4, opacity }: LineProps) {
  return (
    <path
      d={d}
      fill="none"
      stroke={color}
      stroke-width={width}
      stroke-linecap="round"
      stroke-linejoin="round"
      opacity={opacity}
    />
  );
}

/** What is drawn for the left side, on both. */
export function BothSides({ children }: { children: ComponentChildren }) {
  return (
    <>
      {children}
      <g transform="translate(200) scale(-1 1)">{children}</g>
    </>
  );
}

/** Painted onto the body itself. */
export function InCrown({ children }: { children: ComponentChildren }) {
  return <Inside d={awake.outline}>{children}</Inside>;
}

const petals = [0, 72, 144, 216, 288];

export function Flower({ color }: { color: string }) {
  return (
    <>
      {petals.map(turn => (
        <path d={oval(0, -13, 10, 12)} fill={color} transform={`rotate(${turn})`} />
      ))}
      {petals.map(turn => (
        <path d={oval(0, -9, 3, 6)} fill={ink} opacity=".14" transform={`rotate(${turn})`} />
      ))}
      <circle r="6.5" fill="#ffe08a" />
    </>
  );
}
