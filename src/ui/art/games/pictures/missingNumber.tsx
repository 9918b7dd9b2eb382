import { Glyph } from '../glyphs';
import { cream, orange } from '../palette';
import { Tile } from '../shapes';

export default () => (
  <>
    <Tile x={7} y={35} width={30} fill={cream} />
    <Glyph of="4" x={20} y={48.5} size={16} />
    <Tile x={63} y={35} width={30} fill={cream} />
    <Glyph of="6" x={80} y={48.5} size={16} />
    <Tile x={31} y={27} width={38} height={46} fill={orange} />
    <Glyph of="?" x={50} y={48} size={25} color={cream} weight={3} />
  </>
);
