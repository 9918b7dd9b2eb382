import { blue, orange, pink, yellow } from '../../../ui/art/games/palette';

export default () => (
  <>
    <g stroke-linejoin="round" stroke-width="5">
      <path d="M100 84l46 26-46 26-46-26z" fill="#fff" stroke="#fff" />
      <path d="M54 113l45 26v49l-45-26z" fill={blue} stroke={blue} />
      <path d="M146 113l-45 26v49l45-26z" fill="#2f72c4" stroke="#2f72c4" />
    </g>
    <ellipse cx="100" cy="110" rx="18" ry="10" fill={orange} />
    <path
      d="M65 142l22 13v15l-22-13z"
      fill={yellow}
      stroke={yellow}
      stroke-width="3"
      stroke-linejoin="round"
    />
    <path d="M124 139l11 12-22 12z" fill={pink} stroke={pink} stroke-width="4" stroke-linejoin="round" />
  </>
);
