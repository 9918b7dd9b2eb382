import { blue, pink } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M97 92c-10-10-26-6-29 5-13 1-20 13-15 24-10 8-8 24 3 29 1 14 15 21 26 16 5 6 12 6 15 0z"
      fill={blue}
    />
    <Shaded
      d="M103 92c10-10 26-6 29 5 13 1 20 13 15 24 10 8 8 24-3 29-1 14-15 21-26 16-5 6-12 6-15 0z"
      fill={pink}
    />
    <path
      d="M84 108q-11 2-11 12M62 128q10-3 15 5M84 138q-2 12-13 13"
      fill="none"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
      opacity=".85"
    />
    <path
      d="M116 108q11 2 11 12M138 128q-10-3-15 5M116 138q2 12 13 13"
      fill="none"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
      opacity=".85"
    />
  </>
);
