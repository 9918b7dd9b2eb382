import { orange, yellow } from '../../../ui/art/games/palette';
import { Light, Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M50 6c22 0 35 15 35 33 0 15-9 22-14 31-2 3-3 5-6 5H35c-3 0-4-2-6-5-5-9-14-16-14-31C15 21 28 6 50 6z"
      fill={yellow}
      dark={orange}
    />
    <Light d="M27 38q1-13 12-18" width={7} opacity={0.8} />
    <path d="M37 83h26M42 93h16" stroke="#7a73a8" stroke-width="9" stroke-linecap="round" />
  </>
);
