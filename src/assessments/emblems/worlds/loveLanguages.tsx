import { cream, red } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <g transform="translate(100 142) rotate(-6) scale(0.92) translate(-100 -140)">
      <Shaded
        d="M54 100h92a10 10 0 0 1 10 10v58a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10v-58a10 10 0 0 1 10-10z"
        fill={cream}
      />
      <path d="M50 174l36-34M150 174l-36-34" stroke="#e6c9b6" stroke-width="5" stroke-linecap="round" />
      <path
        d="M47 105l46 38a11 11 0 0 0 14 0l46-38"
        fill="#fff"
        stroke="#e6c9b6"
        stroke-width="5"
        stroke-linejoin="round"
      />
      <Shaded d="M100 166c-14-10-27-20-27-33 0-16 20-20 27-7 7-13 27-9 27 7 0 13-13 23-27 33z" fill={red} />
    </g>
  </>
);
