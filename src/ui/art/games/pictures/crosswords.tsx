import { Glyph } from '../glyphs';
import { cream, yellow } from '../palette';
import { Tile } from '../shapes';

/** "SUN" across and "NUT" down. */
const tiles = [
  ['S', 0, 1],
  ['U', 1, 1],
  ['N', 2, 1],
  ['N', 1, 0],
  ['T', 1, 2],
] as const;

export default () => (
  <>
    {tiles.map(([letter, column, row]) => (
      <>
        <Tile
          x={9.5 + column * 27.5}
          y={9.5 + row * 27.5}
          width={26}
          fill={letter === 'U' ? yellow : cream}
        />
        <Glyph of={letter} x={22.5 + column * 27.5} y={21.5 + row * 27.5} size={14} />
      </>
    ))}
  </>
);
