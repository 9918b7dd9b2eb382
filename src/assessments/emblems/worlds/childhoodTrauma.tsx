import { plum, red } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';
import { Shaded } from '../../../ui/art/Shaded';

const fur = '#d98f4a';

export default () => (
  <>
    <Ball x={69} y={117} r={15} fill={fur} />
    <Ball x={131} y={117} r={15} fill={fur} />
    <circle cx="69" cy="117" r="7.500" fill="#ffd9a8" />
    <circle cx="131" cy="117" r="7.500" fill="#ffd9a8" />
    <Shaded d="M64 200c-4-22 8-34 36-34s40 12 36 34z" fill={fur} />
    <Shaded d="M100 101c26 0 41 15 41 35s-15 35-41 35-41-15-41-35 15-35 41-35z" fill={fur} />
    <path
      d="M88 172l-13-8v18zM112 172l13-8v18z"
      fill={red}
      stroke={red}
      stroke-width="6"
      stroke-linejoin="round"
    />
    <circle cx="100" cy="173" r="7" fill={red} />
    <ellipse cx="100" cy="148" rx="18" ry="14" fill="#ffe9cc" />
    <ellipse cx="100" cy="141" rx="7.500" ry="5.500" fill={plum} />
    <path d="M93 152q7 6 14 0" fill="none" stroke={plum} stroke-width="3.500" stroke-linecap="round" />
    <circle cx="81" cy="130" r="5.500" fill={plum} />
    <circle cx="119" cy="130" r="5.500" fill={plum} />
  </>
);
