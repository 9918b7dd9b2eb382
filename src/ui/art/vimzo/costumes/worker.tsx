import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const overall = '#ff8a3c';
const slate = '#5a6894';
const helmet = '#ffe04a';

export default {
  shoes: slate,
  sleeves: overall,
  beads: overall,
  beadsAt: { middle: [100, 26] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={overall} rim={9} />
      <Line d="M72 161l4 24M128 161l-4 24M50 173q50 11 100 0" color="#fff6c8" width={7} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M46 98C46 58 68 38 100 38s54 20 54 60z" fill={helmet} rim={9} />
      <Shaded d="M88 38q12-6 24 0l4 54H84z" fill={helmet} rim={4} />
      <Shaded d="M34 92q66 16 132 0 10-2 10 8t-10 11q-66 16-132 0-10-2-10-11t10-8z" fill={helmet} rim={4} />
      <Light d="M62 72q4-13 13-18" />
    </>
  ),
  held: () => (
    <g transform="translate(2 -2) rotate(-8) scale(1.28)">
      <Shaded
        d="M-11 34V-52C-34-60-38-88-24-104l6 26h24l6-26c14 16 10 44-13 52V34q-5 8-10 0z"
        fill="#8797be"
        rim={6}
      />
      <circle cx="-5" cy="22" r="4" fill={slate} />
    </g>
  ),
} satisfies Costume;
