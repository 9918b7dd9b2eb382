import { orange, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M50 10c3 0 5 2 6 4l9 20 22 3c5 1 7 7 3 11L74 64l4 22c1 5-4 9-9 6L50 81 31 92c-5 3-10-1-9-6l4-22L10 48c-4-4-2-10 3-11l22-3 9-20c1-2 3-4 6-4z"
      fill={yellow}
      dark={orange}
    />
  </>
);
