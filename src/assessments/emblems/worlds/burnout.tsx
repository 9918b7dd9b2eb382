import { cream, orange, plum, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <circle cx="100" cy="98" r="34" fill={yellow} opacity=".4" />
    <path d="M100 122v-12" stroke={plum} stroke-width="5" stroke-linecap="round" />
    <Shaded
      d="M101 62c4 14 17 22 17 37a18 18 0 0 1-36 0c0-9 5-12 8-18 3-5 8-9 11-19z"
      fill={orange}
      rim={4}
    />
    <path d="M100 88c3 7 8 10 8 16a8 8 0 0 1-16 0c0-6 5-9 8-16z" fill="#ffe27a" />
    <Shaded d="M74 126c0-6 6-9 26-9s26 3 26 9v60H74z" fill={cream} />
    <path
      d="M74 126c0-6 6-9 26-9s26 3 26 9v20a6 6 0 0 1-12 0v-6a5 5 0 0 0-10 0v18a7 7 0 0 1-14 0v-12a4 4 0 0 0-8 0v2a4 4 0 0 1-8 0z"
      fill="#ffd58a"
    />
  </>
);
