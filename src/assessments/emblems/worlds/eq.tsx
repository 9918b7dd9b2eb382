import { red } from '../../../ui/art/games/palette';
import { Face } from '../../../ui/art/games/shapes';
import { Light, Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M100 186c-28-18-52-36-52-62 0-32 38-40 52-14 14-26 52-18 52 14 0 26-24 44-52 62z"
      fill={red}
      rim={7}
    />
    <Light d="M61 123q1-15 14-18" width={7} opacity={0.7} />
    <Face x={100} y={136} size={56} />
  </>
);
