import { cream, plum, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <circle cx="58" cy="110" r="4" fill={cream} />
    <circle cx="138" cy="104" r="5" fill={cream} />
    <circle cx="152" cy="132" r="3.500" fill={cream} />
    <Shaded d="M98 88a44 44 0 1 0 40 66 40 40 0 0 1-40-66z" fill={yellow} />
    <path
      d="M122 146c-4-12-18-18-34-14 6 5 7 10 6 16 6-4 11-3 14 1 3 5 7 9 14 14 7-5 11-9 14-14 3-4 8-5 14-1-1-6 0-11 6-16-16-4-30 2-34 14l-4-9-3 5h-4l-3-5z"
      transform="translate(0 -4)"
      fill={plum}
    />
  </>
);
