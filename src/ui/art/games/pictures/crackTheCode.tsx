import { Glyph } from '../glyphs';
import { cream, orange } from '../palette';
import { Tile } from '../shapes';

const code = ['7', '2', '5'] as const;

export default () => (
  <>
    <path d="M32 46V33a18 18 0 0 1 36 0V46" stroke={cream} stroke-width="10" fill="none" />
    <Tile x={14} y={42} width={72} height={45} fill={orange} r={13} />
    {code.map((digit, i) => (
      <>
        <rect x={21 + i * 20} y="51" width="18" height="24" rx="5" fill={cream} />
        <Glyph of={digit} x={30 + i * 20} y={63} size={13} />
      </>
    ))}
  </>
);
