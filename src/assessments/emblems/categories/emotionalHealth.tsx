import { red } from '../../../ui/art/games/palette';
import { Light, Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded d="M50 91C26 75 6 60 6 37 6 9 38 3 50 25 62 3 94 9 94 37c0 23-20 38-44 54z" fill={red} />
    <Light d="M18 36q1-13 12-16" width={7} opacity={0.7} />
  </>
);
