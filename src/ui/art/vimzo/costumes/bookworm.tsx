import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const cloth = '#3fa98a';
const worm = '#8ad45c';

export default {
  shoes: '#2c7f68',
  sleeves: cloth,
  beads: '#a98cf5',
  beadsAt: { middle: null },
  back: () => (
    <>
      <Line d="M128 70C140 40 120 30 132 10" color="#5fb04a" width={24} />
      <Line d="M127 68C138 40 118 30 130 8" color={worm} width={19} />
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Line d="M52 170q48 11 96 0" color="#fff1dc" width={5} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M4 92L94 34q6-4 12 0l90 58-12 22L100 62 16 114z" fill="#e8484a" rim={7} />
      <Shaded d="M20 98L100 48l80 50-9 15L100 70 29 113z" fill="#fff" rim={4} />
      <Line d="M32 102L100 60l68 42" color="#d8d0ec" width={3} />
    </>
  ),
  front: () => (
    <>
      <Shaded d="M104 6c-2-20 12-30 28-30s30 12 26 30c-4 14-14 18-28 18s-24-6-26-18z" fill={worm} rim={6} />
      {[120, 144].map(x => (
        <>
          <circle cx={x} cy="-2" r="10" fill="#fff" />
          <circle cx={x} cy="-2" r="10.5" fill="none" stroke="#5d40ad" stroke-width="4.5" />
          <circle cx={x - 1} r="4" fill={ink} />
        </>
      ))}
      <Line d="M126 14q6 4 12 0" color={ink} width={3} />
    </>
  ),
} satisfies Costume;
