import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line, oval } from './shapes';

const gold = '#ffd667';
const purple = '#5d40ad';
const night = '#3f2a80';

export default {
  shoes: night,
  sleeves: purple,
  beads: gold,
  beadsAt: { middle: [108, -12] },
  pose: { mouth: 'oh', look: [0, 2] },
  back: () => (
    <Shaded
      d="M30 120C0 84 6 66 2 50c30 10 40 30 44 50h108c4-20 14-40 44-50-4 16 2 34-28 70 14 22 22 46 26 72q-96 18-192 0c4-26 12-50 26-72z"
      fill={purple}
      rim={8}
    />
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#7757cc" rim={9} />
      <Shaded d="M100 156l10 10-10 12-10-12z" fill="#5fe0b0" rim={3} />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M50 92C42 60 64 42 70 44c0-18 24-20 28-4h4c4-16 28-14 28 4 6-2 28 16 20 48 6 8 2 16-6 16H56c-8 0-12-8-6-16z"
        fill="#5fc26a"
        rim={8}
      />
      <circle cx="84" cy="42" r="8" fill="#fff" />
      <circle cx="116" cy="42" r="8" fill="#fff" />
      <circle cx="85" cy="43" r="4" fill={ink} />
      <circle cx="115" cy="43" r="4" fill={ink} />
      <Line d="M66 72q34 22 68 0" color="#2c7f45" width={5} />
      <path d={oval(62, 78, 6, 4) + oval(138, 78, 6, 4)} fill="#ff8fa8" opacity=".7" />
      <Shaded d="M78 30q22 8 44 0L108-14z" fill={night} rim={4} />
      <Line d="M76 30q24 10 48 0" color={gold} width={6} />
    </>
  ),
  held: () => (
    <>
      <Line d="M2 30L-6-58" color="#8a5a36" width={8} />
      <Line d="M-6-76v-16M-22-70l-10-10M10-70l10-12M-24-54h-12" color={gold} width={5} />
      <circle cx="-6" cy="-60" r="9" fill={gold} />
    </>
  ),
} satisfies Costume;
