import { orange, yellow } from '../../../ui/art/games/palette';
import { Light, Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <circle cx="100" cy="124" r="54" fill={yellow} opacity=".35" />
    <Shaded
      d="M100 78c26 0 42 18 42 40 0 18-11 26-17 37-2 4-3 7-7 7H82c-4 0-5-3-7-7-6-11-17-19-17-37 0-22 16-40 42-40z"
      fill={yellow}
    />
    <path
      d="M88 158l-6-30q9 10 18 0 9 10 18 0l-6 30"
      fill="none"
      stroke={orange}
      stroke-width="6"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <Light d="M72 117q1-17 16-24" width={7} opacity={0.8} />
    <path d="M84 169h32M88 180h24" stroke="#7a73a8" stroke-width="10" stroke-linecap="round" />
  </>
);
