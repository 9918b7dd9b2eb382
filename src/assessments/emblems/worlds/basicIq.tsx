import { orange, purple, yellow } from '../../../ui/art/games/palette';
import { Ball, Tile } from '../../../ui/art/games/shapes';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Tile x={50} y={134} width={52} fill={purple} />
    <Ball x={131} y={159} r={27} fill={orange} />
    <Shaded d="M93 81c3-5 9-5 12 0l24 41c3 5 0 10-6 10H75c-6 0-9-5-6-10z" fill={yellow} />
  </>
);
