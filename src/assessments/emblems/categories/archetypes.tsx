import { blue, purple, red } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';

export default () => (
  <>
    <Ball x={50} y={50} r={44} fill={blue} />
    <circle cx="50" cy="50" r="32" fill="#fff" />
    <g transform="rotate(40 50 50)" stroke-width="5" stroke-linejoin="round">
      <path d="M40 50l10-24 10 24z" fill={red} stroke={red} />
      <path d="M40 50l10 24 10-24z" fill={purple} stroke={purple} />
    </g>
  </>
);
