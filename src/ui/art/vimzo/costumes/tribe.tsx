import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box, Line, oval } from './shapes';

const leaf = '#2a9a66';
const grass = '#4fb45f';
const cream = '#fff1dc';

const leaves = [
  [-58, leaf],
  [58, leaf],
  [-30, grass],
  [30, grass],
  [0, '#7fd06a'],
] as const;

export default {
  shoes: null,
  beads: '#ff7a4d',
  beadsAt: { middle: [100, 12] },
  pose: {
    eyes: 'happy',
    mouth: 'laugh',
    look: [0, -8],
    left: { hand: [52, 158], elbow: [18, 160], front: true },
    right: { hand: [148, 158], elbow: [182, 160], front: true },
  },
  hat: () => (
    <>
      {leaves.map(([turn, color]) => (
        <g transform={`translate(100 104) rotate(${turn}) scale(.92)`}>
          <Shaded d="M0 0C-22-22-18-62 0-84 18-62 22-22 0 0z" fill={color} />
          <Line d="M0-8v-50" color="#fff" width={3} opacity={0.5} />
        </g>
      ))}
      <Shaded d={box(46, 94, 108, 15, 7)} fill="#cb8d56" rim={3} />
      <Line d="M58 102h.1M76 103h.1M94 104h.1M112 104h.1M130 103h.1M144 102h.1" color={cream} width={6} />
    </>
  ),
  front: () => (
    <>
      <Shaded d="M30 162h140l-16 44q-54 12-108 0z" fill="#cb6a3d" rim={9} />
      <Line d="M38 174l14 24 16-22 16 26 16-26 16 26 16-26 16 22 14-24" color="#ffe08a" width={5} />
      <Shaded d={oval(100, 162, 72, 15)} fill={cream} rim={4} />
    </>
  ),
} satisfies Costume;
