import { cream, orange } from '../palette';
import { Ball } from '../shapes';

const line = { 'stroke-width': 8, fill: 'none', 'stroke-linecap': 'round' } as const;

export default () => (
  <>
    <path d="M22 30C18 70 44 84 76 77" stroke={orange} {...line} />
    <path d="M50 23C94 10 36 62 80 49" stroke={cream} {...line} />
    <Ball x={22} y={30} r={12} fill={orange} />
    <Ball x={76} y={77} r={12} fill={orange} />
    <Ball x={48} y={24} r={12} fill={cream} />
    <Ball x={80} y={49} r={12} fill={cream} />
  </>
);
