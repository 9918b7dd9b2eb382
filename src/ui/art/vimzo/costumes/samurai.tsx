import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { box, Line } from './shapes';

const lacquer = '#c93b4a';
const iron = '#3a2a5c';
const gold = '#ffd667';
const amber = '#ffc23d';

export default {
  shoes: iron,
  sleeves: lacquer,
  beads: gold,
  beadsAt: { middle: [100, 30] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={lacquer} rim={9} />
      <Line d="M42 164q58 14 116 0M54 176q46 11 92 0" color={iron} width={5} />
      {[60, 80, 100, 120, 140].map(x => (
        <Line d={`M${x} 160v24`} color={gold} width={3} />
      ))}
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M52 84C34 92 20 104 16 122q0 6 7 4c14-6 28-8 40-8zM148 84c18 8 32 20 36 38q0 6-7 4c-14-6-28-8-40-8z"
        fill={lacquer}
      />
      <Shaded d="M48 106C48 68 70 48 100 48s52 20 52 58q-52-14-104 0z" fill={iron} rim={8} />
      <Line d="M76 56q-10 18-10 42M124 56q10 18 10 42" color="#6a559c" />
      <Shaded d="M42 102q58-18 116 0 8 4 6 12-64-18-128 0-2-8 6-12z" fill={lacquer} rim={4} />
      <Shaded
        d="M100 92C56 88 34 40 46-8c10 34 28 54 54 58 26-4 44-24 54-58 12 48-10 96-54 100z"
        fill={amber}
        rim={7}
      />
    </>
  ),
  held: () => (
    <g transform="rotate(-9)">
      <Shaded d="M-5-8v-96q8-10 12 4V-8z" fill="#e7e2f5" rim={4} />
      <Line d="M0 2v30" color={ink} width={10} />
      <Shaded d={box(-15, -13, 32, 9, 4)} fill={amber} rim={2} />
    </g>
  ),
} satisfies Costume;
