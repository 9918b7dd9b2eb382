import { cream, plum, red } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <g transform="translate(10 18.5) scale(0.9)">
    <path d="M62 128l-8-26M72 126l4-25" stroke="#e8b06a" stroke-width="7" stroke-linecap="round" />
    <circle cx="53" cy="100" r="6.500" fill={plum} />
    <circle cx="77" cy="99" r="6.500" fill={plum} />
    <Shaded
      d="M66 122c12 0 16 9 16 20l2 18h62c12 0 18 8 22 20H66c-14 0-20-9-20-22v-16c0-11 8-20 20-20z"
      fill="#f0bf7c"
    />
    <Ball x={114} y={132} r={38} fill={red} />
    <path
      d="M114 134a7 7 0 0 1 7-8 13 13 0 0 1 9 14 19 19 0 0 1-22 14 23 23 0 0 1-16-25 27 27 0 0 1 27-21"
      fill="none"
      stroke={cream}
      stroke-width="7"
      stroke-linecap="round"
    />
    <path d="M54 146q4 5 10 3" fill="none" stroke={plum} stroke-width="4" stroke-linecap="round" />
  </g>
);
