import { Glyph } from '../glyphs';
import { cream, orange, pink } from '../palette';
import { Ball } from '../shapes';

export default () => (
  <>
    <Ball x={38} y={40} r={25} fill={orange} />
    <Glyph of="A" x={38} y={40} size={24} color={cream} weight={3} />
    <Ball x={69} y={66} r={19} fill={orange} />
    <Glyph of="B" x={69} y={66} size={18} color={cream} weight={3} />
    <Ball x={30} y={77} r={11} fill={pink} />
    <Ball x={76} y={26} r={9} fill={pink} />
  </>
);
