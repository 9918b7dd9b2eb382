import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { BothSides, box, Line, oval } from './shapes';

const gold = '#ffd667';
const fur = '#3a3272';
const amber = '#ffc23d';

export default {
  shoes: '#2f2a5a',
  sleeves: '#d99a2b',
  beads: '#2fb7a8',
  beadsAt: { middle: [100, 40] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#2f7f9f" rim={9} />
      <Line d="M40 162q60 18 120 0" color={gold} width={8} />
      <Line d="M54 174q46 12 92 0" color={gold} width={5} />
    </>
  ),
  hat: () => (
    <>
      <BothSides>
        <Shaded d="M58 96L44 6q3-9 11-2l34 54z" fill={fur} rim={6} />
      </BothSides>
      <path d="M64 76L55 24l21 36zM136 76l9-52-21 36z" fill="#ff9d3c" />
      <Shaded d="M50 108C50 72 72 54 100 54s50 18 50 54q-50 12-100 0z" fill={fur} rim={8} />
      <path d="M70 84q9-10 20 2-11 6-20-2zM130 84q-9-10-20 2 11 6 20-2z" fill={gold} />
      <Shaded d="M86 84q14-8 28 0l-5 30q-9 10-18 0z" fill="#4d4490" rim={4} />
      <path d={oval(100, 116, 7, 5)} fill={ink} />
      <Line d="M52 106q16 5 32 6M148 106q-16 5-32 6" color={gold} width={6} />
    </>
  ),
  held: () => (
    <g transform="translate(-4 4) scale(1.3)">
      <Line d="M0 34V-66" color={amber} width={11} />
      <Shaded d={oval(0, -84, 24)} fill={amber} rim={6} />
      <circle cy="-84" r="10" fill={fur} />
      <path d={box(2, 8, 24, 10, 3) + box(2, 24, 18, 10, 3)} fill={amber} />
    </g>
  ),
} satisfies Costume;
