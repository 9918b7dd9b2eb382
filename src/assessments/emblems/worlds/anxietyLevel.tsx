import { cream, red, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path d="M0 142q14-14 28 0t28 0 28 0 28 0 28 0 28 0 28 0v60H0z" fill="#7cc4ff" />
    <g transform="rotate(-9 100 150)">
      <path d="M98 72v74" stroke="#8a5a3c" stroke-width="6" stroke-linecap="round" />
      <Shaded d="M106 76c24 14 36 36 38 60h-38z" fill={yellow} />
      <Shaded d="M91 90c-18 12-28 28-30 46h30z" fill={cream} />
      <Shaded
        d="M48 144h104c4 0 5 3 4 6l-9 18a10 10 0 0 1-9 6H62a10 10 0 0 1-9-6l-9-18c-1-3 0-6 4-6z"
        fill={red}
      />
    </g>
    <path d="M-6 166q15-16 30 0t30 0 30 0 30 0 30 0 30 0 30 0v50H-6z" fill="#3e8ee0" />
    <path
      d="M24 166q15 12 30 0M84 166q15 12 30 0M144 166q15 12 30 0"
      fill="none"
      stroke="#fff"
      stroke-width="5"
      stroke-linecap="round"
      opacity=".6"
    />
  </>
);
