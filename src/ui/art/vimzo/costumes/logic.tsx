import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const orange = '#ff9d3c';
const blue = '#3e8ee0';

const piece =
  'M-30-30h20c-6-14 2-21 10-21s16 7 10 21h20v20c14-6 21 2 21 10s-7 16-21 10v20h-20c6-12-2-18-10-18s-16 6-10 18h-20v-20c12 6 18-2 18-10s-6-16-18-10z';

export default {
  shoes: '#2c64ad',
  sleeves: blue,
  beads: orange,
  beadsAt: { middle: [100, 8] },
  pose: { left: { hand: [14, 120], elbow: [18, 142] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={blue} rim={9} />
      <g transform="translate(100 174) scale(.32)">
        <path d={piece} fill="#2b5fa8" />
      </g>
    </>
  ),
  hat: () => (
    <g transform="translate(98 70) scale(1.05)">
      <Shaded d={piece} fill={blue} rim={7} />
      <Light d="M-19-10v-9h9" width={6} />
    </g>
  ),
  held: () => (
    <g transform="translate(2 -36) rotate(-14) scale(.86)">
      <Shaded d={piece} fill={orange} rim={6} />
      <Light d="M-19-10v-9h9" width={6} />
    </g>
  ),
} satisfies Costume;
