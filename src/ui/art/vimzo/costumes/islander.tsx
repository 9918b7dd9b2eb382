import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { Flower, Line, oval } from './shapes';

const pink = '#ff5f8a';
const yellow = '#ffd034';
const coral = '#ff7a4d';

const flowers = [
  [40, 156, pink],
  [160, 156, pink],
  [58, 166, yellow],
  [142, 166, yellow],
  [79, 173, coral],
  [121, 173, coral],
  [100, 176, '#fff'],
] as const;

export default {
  shoes: '#985d3f',
  beads: '#fff1dc',
  pose: { eyes: 'happy', left: { hand: [8, 112], elbow: [14, 138] } },
  coat: () => (
    <>
      {flowers.map(([x, y, color]) => (
        <g transform={`translate(${x} ${y}) scale(.74)`}>
          <Flower color={color} />
        </g>
      ))}
    </>
  ),
  hat: () => (
    <g transform="translate(136 92) scale(1.15)">
      <Flower color={pink} />
    </g>
  ),
  held: () => (
    <g transform="translate(-2 -14) scale(.98)">
      <Line d="M6-22L18-62l12-4" color={pink} width={6} />
      <Line d="M-8-22L-20-64" color="#a8714a" width={3.5} />
      <Shaded d="M-48-56Q-34-84-12-74T10-46Q-18-60-48-56z" fill={yellow} rim={4} />
      <Shaded d="M-30-20h60c2 30-12 44-30 44s-32-14-30-44z" fill="#8a5a36" rim={6} />
      <path d={oval(0, -20, 30, 8)} fill="#fffaf0" />
    </g>
  ),
} satisfies Costume;
