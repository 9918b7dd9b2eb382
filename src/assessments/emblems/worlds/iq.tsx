import { Glyph } from '../../../ui/art/games/glyphs';
import { blue, cream, orange, purple } from '../../../ui/art/games/palette';
import { Tile } from '../../../ui/art/games/shapes';

export default () => (
  <>
    <Tile x={59} y={103} width={39} fill={orange} />
    <circle cx="78.500" cy="121" r="10" fill={cream} />
    <Tile x={102} y={103} width={39} fill={blue} />
    <path d="M121.500 112l10 17h-20z" fill={cream} stroke={cream} stroke-width="3" stroke-linejoin="round" />
    <Tile x={59} y={146} width={39} fill={purple} />
    <path d="M70 155h17v17H70z" fill={cream} stroke={cream} stroke-width="4" stroke-linejoin="round" />
    <Tile x={102} y={146} width={39} fill="#fff" />
    <Glyph of="?" x={121.5} y={164} size={22} color={purple} weight={3} />
  </>
);
