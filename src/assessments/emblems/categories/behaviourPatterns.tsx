import { orange, teal } from '../../../ui/art/games/palette';
import { Ball } from '../../../ui/art/games/shapes';

export default () => (
  <>
    {[0, 120, 240].map(turn => (
      <g key={turn} transform={`rotate(${turn} 50 50)`} stroke={teal}>
        <path d="M50 13a37 37 0 0 1 35 26" fill="none" stroke-width="13" stroke-linecap="round" />
        <path d="M96 37l-7 18-14-12z" fill={teal} stroke-width="6" stroke-linejoin="round" />
      </g>
    ))}
    <Ball x={50} y={50} r={17} fill={orange} />
  </>
);
