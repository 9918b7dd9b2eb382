import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const felt = '#4c9a5f';
const leather = '#9a5b34';

export default {
  shoes: '#7a4526',
  sleeves: felt,
  beads: '#fff1dc',
  beadsAt: { middle: [92, 38] },
  pose: { eyes: 'wink', mouth: 'hum', left: { hand: [8, 140], elbow: [14, 148] } },
  fit: 0.93,
  coat: () => (
    <>
      <Shaded d={coatShape} fill={felt} rim={9} />
      <Line d="M47 169q53 11 106 0" color={leather} width={7} />
      <rect x="91" y="167.5" width="18" height="14" rx="4" fill="#ffd667" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M62 100C60 70 72 48 96 48c30 0 44 24 44 52z" fill={felt} rim={8} />
      <Shaded
        d="M118 96C104 40 118-22 196-44c8-2 10 4 6 10 8 0 8 6 4 12 6 2 4 8 0 12-10 44-36 74-68 106z"
        fill="#f0524a"
        rim={9}
      />
      <Line
        d="M126 92C124 44 146 4 184-22M136 40l-12-10M150 16l-10-12M140 44l26-2M156 18l24-2"
        color="#fff6e6"
        width={4.5}
        opacity={0.8}
      />
      <Shaded d="M34 96c-2-9 6-13 14-9 32 13 72 13 104 0 8-4 16 0 14 9-6 20-126 20-132 0z" fill="#3c8250" />
      <Light d="M76 76q5-11 14-16" />
    </>
  ),
  held: () => (
    <>
      <Line d="M8-78V62" color="#fff1dc" width={4} />
      <Line d="M8-78C-34-50-34 34 8 62" color={leather} width={10} />
    </>
  ),
} satisfies Costume;
