import { violet } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M16 28h21c-5-8-2-18 9-18s14 10 9 18h21c4 0 6 2 6 6v17c8-5 15-2 15 8s-7 13-15 8v17c0 4-2 6-6 6H16c-4 0-6-2-6-6V67c8 5 15 2 15-8s-7-13-15-8V34c0-4 2-6 6-6z"
      fill={violet}
    />
  </>
);
