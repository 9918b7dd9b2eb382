import { blue, green, purple, red, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M98 90c34-4 58 16 56 42-1 16-13 24-27 21-10-2-16 3-14 11 3 10-4 17-15 17-32 0-53-20-52-46 1-24 24-42 52-45z"
      fill="#e9b27c"
    />
    <circle cx="80" cy="113" r="11" fill={red} />
    <circle cx="108" cy="106" r="10" fill={yellow} />
    <circle cx="134" cy="122" r="10" fill={blue} />
    <circle cx="66" cy="139" r="10" fill={purple} />
    <circle cx="84" cy="161" r="10" fill={green} />
  </>
);
