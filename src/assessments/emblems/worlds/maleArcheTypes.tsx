import { blue, cream, yellow } from '../../../ui/art/games/palette';
import { Inside, Shaded } from '../../../ui/art/Shaded';

const face = 'M100 97c12 7 24 11 38 12-1 32-14 52-38 63-24-11-37-31-38-63 14-1 26-5 38-12z';

export default () => (
  <>
    <Shaded
      d="M100 84c14 10 28 14 44 14 4 0 6 2 6 6 0 42-16 68-50 82-34-14-50-40-50-82 0-4 2-6 6-6 16 0 30-4 44-14z"
      fill={yellow}
    />
    <Inside d={face}>
      <path d={face} fill={blue} />
      <path d="M100 90h50v90h-50z" fill="#2f72c4" />
    </Inside>
    <path
      d="M100 108l7 15 16 2-12 11 3 16-14-8-14 8 3-16-12-11 16-2z"
      fill={cream}
      stroke={cream}
      stroke-width="4"
      stroke-linejoin="round"
    />
  </>
);
