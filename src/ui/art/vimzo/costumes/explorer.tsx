import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line, oval } from './shapes';

const khaki = '#d9b26a';
const leather = '#7d4e30';
const steel = '#5a6488';
const red = '#e8484a';

export default {
  shoes: leather,
  sleeves: khaki,
  beads: '#ff7a4d',
  pose: { mouth: 'hum', look: [-4, 4] },
  back: () => (
    <>
      <Shaded d={box(18, 10, 164, 166, 30)} fill="#3f9a6a" rim={10} />
      <Shaded d={box(4, -16, 192, 34, 17)} fill="#ff9d3c" rim={6} />
      <Line d="M44-16v34M156-16v34" color={leather} width={7} />
      <Line d="M192 70v24" color={steel} width={6} />
      <Shaded d={oval(196, 112, 24)} fill={steel} />
      <path d={oval(196, 112, 15)} fill="#454e70" />
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={khaki} rim={9} />
      <Line d="M50 160l8 18M150 160l-8 18" color={leather} width={9} />
    </>
  ),
  hat: () => (
    <>
      <Line d="M28 106q72 14 144 0" color={red} width={13} />
      <Line d="M44 108h.1M66 112h.1M88 114h.1M110 114h.1M132 112h.1M154 108h.1" color="#fff" width={5} />
    </>
  ),
  held: () => (
    <g transform="translate(10 6) rotate(-4) scale(.92)">
      <Shaded d="M-50-32l22-8 24 8 24-8V18L-4 26l-24-8-22 8z" fill="#fff1dc" rim={4} />
      <Line d="M-28-40v58M-4-32v58" color="#d9b98a" width={3} />
      <Line d="M-42 8q10-20 20-10t22-16" color={red} />
      <Line d="M6-26l8 8M14-26l-8 8" color={red} />
    </g>
  ),
} satisfies Costume;
