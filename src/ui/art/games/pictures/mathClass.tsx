import { Glyph, type Sign } from '../glyphs';
import { cream, green, orange, red } from '../palette';
import { Ball, Tile } from '../shapes';

const sum: Sign[] = ['1', '+', '1', '=', '3'];

export default () => (
  <>
    <Tile x={12} y={16} width={76} height={56} fill={orange} r={10} />
    <rect x="18" y="22" width="64" height="40" rx="6" fill="#2f6458" />
    {sum.map((sign, i) => (
      <Glyph of={sign} x={27 + i * 11.5} y={39} size={14} color={cream} />
    ))}
    <Ball x={32} y={72} r={15} fill={green} />
    <Glyph of="✓" x={32} y={72} size={17} color={cream} weight={3.5} />
    <Ball x={68} y={72} r={15} fill={red} />
    <Glyph of="×" x={68} y={72} size={17} color={cream} weight={3.5} />
  </>
);
