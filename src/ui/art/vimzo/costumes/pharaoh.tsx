import { Inside, Shaded } from '../../Shaded';
import { ink } from '../body';
import type { Costume } from './costume';
import { Line } from './shapes';

const teal = '#2fb7a8';
const gold = '#ffd667';
const amber = '#ffc23d';
const lapis = '#3f64c9';

const headcloth =
  'M100 34c46 0 66 24 70 62 4 26 18 46 32 68-18 8-40 10-58 6 0-26 2-46-8-66-24-10-48-10-72 0-10 20-8 40-8 66-18 4-40 2-58-6 14-22 28-42 32-68 4-38 24-62 70-62z';

export default {
  shoes: '#d99a2b',
  beads: '#3e8ee0',
  beadsAt: { left: [33, 58], middle: [100, 18], right: [167, 58] },
  pose: { left: { hand: [6, 150], elbow: [20, 146] } },
  coat: () => (
    <>
      <Shaded d="M34 152q66 24 132 0c-8 24-30 38-58 38H92c-28 0-50-14-58-38z" fill={teal} rim={8} />
      <Line d="M40 162q60 20 120 0" color={gold} width={7} />
      <Line d="M54 176q46 12 92 0" color="#e8584f" width={6} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d={headcloth} fill={amber} rim={9} />
      <Inside d={headcloth}>
        <Line
          d="M58 44l14 70M80 34l8 70M120 34l-8 70M142 44l-14 70M14 108l50 12M0 128l62 12M-8 150l68 12M186 108l-50 12M200 128l-62 12M208 150l-68 12"
          color={lapis}
          width={9}
        />
      </Inside>
      <Shaded d="M52 92q48-14 96 0v12q-48-14-96 0z" fill="#ffe08a" rim={3} />
      <Line d="M100 94c-12-8 10-14 2-26-6-8-14 0-10 6" color={teal} width={8} />
      <circle cx="94" cy="68" r="2.5" fill={ink} />
    </>
  ),
  front: () => (
    <>
      <Line d="M60 152q24 10 32 10M140 152q-24 10-32 10" color={ink} width={2.5} />
      <Shaded d="M90 160h20l4 36q-14 12-28 0z" fill={lapis} rim={4} />
      <Line d="M91 170h18M90 181h21" color={gold} />
    </>
  ),
  held: () => (
    <g transform="translate(5 0)">
      <Line d="M0 34V-50q0-26-20-26t-18 20" color={amber} width={10} />
      <Line d="M0 26v-6M0 6V0M0-18v-6M0-42v-6" color={lapis} width={10} />
    </g>
  ),
} satisfies Costume;
