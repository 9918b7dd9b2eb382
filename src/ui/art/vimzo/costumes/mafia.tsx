import { Light, Shaded } from '../../Shaded';
import { Bead } from '../Head';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const suit = '#40386f';
const red = '#e8484a';

export default {
  shoes: '#231a45',
  sleeves: suit,
  beads: red,
  beadsAt: { middle: [84, 14], right: null },
  pose: { mouth: 'hum', left: { hand: [14, 164], elbow: [22, 150] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={suit} rim={9} />
      <Line d="M58 166l6 12M74 164l4 22M126 164l-4 22M142 166l-6 12" color="#8d84bd" width={2.6} />
      <path d="M80 158h40l-20 28z" fill="#fff" />
      <path d="M95 160h10l4 18-9 10-9-10z" fill={red} />
    </>
  ),
  front: () => (
    <>
      <Bead x={172} y={66} fill={red} />
      <g transform="translate(-2 -2) rotate(15 100 100)">
        <Shaded d="M50 100C46 54 60 26 82 30q18 12 36 0c22-4 36 24 32 70z" fill={suit} rim={9} />
        <path d="M49 80q51 10 102 0v20H49z" fill="#fff" />
        <Shaded
          d="M-4 96q6-12 20-6 84 20 168 0 14-6 20 6 4 12-14 18-90 24-180 0-18-6-14-18z"
          fill="#544a8c"
          rim={7}
        />
        <Light d="M66 62q1-14 9-19" width={6} />
      </g>
    </>
  ),
  held: () => (
    <g transform="translate(-4 6) rotate(-10) scale(.76)">
      <Shaded d="M-9-118q9-12 18 0v50H-9z" fill="#e9a95a" rim={4} />
      <Line d="M-4-106l8-5M-4-95l8-5" color="#b8743a" width={3.4} />
      <Shaded
        d="M0-92c8 0 12 5 12 12v18c12 3 20 12 20 22 0 8-6 12-6 18 0 7 10 12 10 26 0 18-16 28-36 28s-36-10-36-28c0-14 10-19 10-26 0-6-6-10-6-18 0-10 8-19 20-22v-18c0-7 4-12 12-12z"
        fill="#9a4f42"
        rim={8}
      />
      <Line d="M-24-46h48M-30 10h60" color="#ffd667" width={4.5} />
    </g>
  ),
} satisfies Costume;
