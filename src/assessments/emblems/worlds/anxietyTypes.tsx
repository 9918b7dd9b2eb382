import { blue, yellow } from '../../../ui/art/games/palette';
import { Light, Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path
      d="M62 152l-6 14M138 152l-6 14M78 166l-5 12M150 134l-5 12"
      stroke={blue}
      stroke-width="7"
      stroke-linecap="round"
    />
    <path
      d="M106 136l-18 26h14l-8 24 28-32h-14l10-18z"
      fill={yellow}
      stroke={yellow}
      stroke-width="5"
      stroke-linejoin="round"
    />
    <Shaded
      d="M64 146a22 22 0 0 1-4-43 26 26 0 0 1 34-15 30 30 0 0 1 46 18 20 20 0 0 1-2 40z"
      fill="#6f62b5"
      rim={6}
    />
    <Light d="M62 118q2-8 10-10" width={6} opacity={0.6} />
  </>
);
