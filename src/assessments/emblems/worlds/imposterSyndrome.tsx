import { orange, plum, yellow } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Ball x={100} y={134} r={46} fill={yellow} />
    <path
      d="M60 108q14-13 30-3M140 108q-14-13-30-3"
      fill="none"
      stroke={plum}
      stroke-width="11"
      stroke-linecap="round"
    />
    <circle cx="79" cy="128" r="16" fill="#fff" stroke={plum} stroke-width="6" />
    <circle cx="121" cy="128" r="16" fill="#fff" stroke={plum} stroke-width="6" />
    <circle cx="83" cy="129" r="6" fill={plum} />
    <circle cx="125" cy="129" r="6" fill={plum} />
    <Shaded d="M100 122c6 0 6 10 10 16 5 7 0 14-10 14s-15-7-10-14c4-6 4-16 10-16z" fill={orange} rim={4} />
    <path d="M100 154c8-8 24-5 34 7-10 2-14 12-34 5-20 7-24-3-34-5 10-12 26-15 34-7z" fill={plum} />
  </>
);
