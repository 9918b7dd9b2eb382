import { blue, purple, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path
      d="M58 78l-5 12M84 70l-5 12M146 80l-5 12M122 68l-5 12M40 112l-5 12M164 108l-5 12"
      stroke={blue}
      stroke-width="7"
      stroke-linecap="round"
    />
    <path
      d="M100 128v46a11 11 0 0 0 22 0"
      fill="none"
      stroke="#8a5a3c"
      stroke-width="8"
      stroke-linecap="round"
    />
    <Shaded
      d="M100 88c34 0 56 20 58 46 0 4-3 5-6 3-9-7-20-7-28 0-3 3-5 3-8 0-9-8-23-8-32 0-3 3-5 3-8 0-8-7-19-7-28 0-3 2-6 1-6-3 2-26 24-46 58-46z"
      fill={purple}
    />
    <path d="M100 90c-14 8-22 24-21 46 3-3 8-6 21-6s18 3 21 6c1-22-7-38-21-46z" fill={yellow} />
  </>
);
