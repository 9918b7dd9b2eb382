import { Glyph } from '../../../ui/art/games/glyphs';
import { blue, red, yellow } from '../../../ui/art/games/palette';
import { Tile } from '../../../ui/art/games/shapes';

export default () => (
  <>
    <Tile x={76} y={82} width={48} fill={yellow} />
    <Glyph of="8" x={100} y={104} size={27} weight={2.9} />
    <Tile x={50} y={136} width={48} fill={blue} />
    <Glyph of="3" x={74} y={158} size={27} weight={2.9} color="#fff" />
    <Tile x={102} y={136} width={48} fill={red} />
    <Glyph of="5" x={126} y={158} size={27} weight={2.9} color="#fff" />
  </>
);
