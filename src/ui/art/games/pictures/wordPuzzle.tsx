import { Glyph, type Sign } from '../glyphs';
import { cream, orange } from '../palette';
import { Tile } from '../shapes';

const letters: Sign[] = ['S', 'A', 'T', 'B', 'U', 'E', 'R', 'D', 'N'];

export default () => (
  <>
    <Tile x={12} y={12} width={76} fill={cream} r={16} lip={5} />
    <path d="M28 27L72 71" stroke={orange} stroke-width="20" stroke-linecap="round" />
    {letters.map((letter, i) => (
      <Glyph of={letter} x={28 + (i % 3) * 22} y={27 + Math.floor(i / 3) * 22} size={13} />
    ))}
  </>
);
