import { blue, cream, red, yellow } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';

export default () => (
  <>
    <Ball x={100} y={136} r={48} fill={yellow} />
    <circle cx="100" cy="136" r="36" fill={cream} />
    <path
      d="M100 106v5M100 161v5M70 136h5M125 136h5"
      stroke="#b98a5e"
      stroke-width="6"
      stroke-linecap="round"
    />
    <g transform="rotate(38 100 136)" stroke-width="5" stroke-linejoin="round">
      <path d="M89 136l11-29 11 29z" fill={red} stroke={red} />
      <path d="M89 136l11 29 11-29z" fill={blue} stroke={blue} />
    </g>
    <circle cx="100" cy="136" r="6" fill="#fff" />
  </>
);
