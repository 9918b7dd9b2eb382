import { Glyph } from '../glyphs';
import { cream, yellow } from '../palette';
import { Tile } from '../shapes';

const tiles = [
  ['W', 9, 23],
  ['O', 36.5, 23],
  ['R', 64, 23],
  ['N', 36.5, 50.5],
  ['E', 36.5, 78],
] as const;

export default () => (
  <g transform="translate(0 -1)">
    {tiles.map(([letter, x, y], i) => (
      <>
        <Tile x={x} y={y - 13} width={26} fill={i === 1 ? yellow : cream} />
        <Glyph of={letter} x={x + 13} y={y - 1} size={14} />
      </>
    ))}
  </g>
);
