import { cream, green, orange, plum } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path
      d="M36 170l20-38h-9l17-30 17 30h-9l20 38zM108 170l20-38h-9l17-30 17 30h-9l20 38z"
      fill={green}
      stroke={green}
      stroke-width="5"
      stroke-linejoin="round"
    />
    <Shaded
      d="M62 92c2-5 7-5 10-2l17 19h22l17-19c3-3 8-3 10 2l7 40c3 22-18 38-33 50-8 6-16 6-24 0-15-12-36-28-33-50z"
      fill={orange}
    />
    <path
      d="M69 104l-3 20 12-11zM131 104l3 20-12-11z"
      fill={plum}
      stroke={plum}
      stroke-width="4"
      stroke-linejoin="round"
    />
    <path
      d="M56 138c16-4 32 4 44 22 12-18 28-26 44-22-2 18-18 32-32 43-8 6-16 6-24 0-14-11-30-25-32-43z"
      fill={cream}
    />
    <circle cx="81" cy="136" r="6" fill={plum} />
    <circle cx="119" cy="136" r="6" fill={plum} />
    <ellipse cx="100" cy="172" rx="9" ry="7" fill={plum} />
  </>
);
