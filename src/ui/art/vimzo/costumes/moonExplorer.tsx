import { Light, Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box, oval } from './shapes';

const suit = '#f4f1fb';
const metal = '#8d84bd';
const yellow = '#ffd034';
const hole = '#e9a21b';

export default {
  shoes: metal,
  sleeves: suit,
  beads: '#ff9d3c',
  pose: { look: [0, -8], left: { hand: [0, 150], elbow: [14, 150] } },
  fit: 0.96,
  back: () => <path d={oval(100, 90, 97, 84)} fill="#a9d4ff" opacity=".55" />,
  coat: () => (
    <>
      <Shaded d="M32 148q68 14 136 0c-4 28-34 42-60 42H92c-26 0-56-14-60-42z" fill={suit} rim={9} />
      <Shaded d={box(80, 168, 40, 16, 6)} fill="#5d40ad" rim={3} />
      <circle cx="91" cy="176" r="3.4" fill="#ff5b5b" />
      <circle cx="100" cy="176" r="3.4" fill={yellow} />
      <circle cx="109" cy="176" r="3.4" fill="#5fe0b0" />
    </>
  ),
  front: () => (
    <>
      <ellipse cx="100" cy="90" rx="95" ry="82" fill="none" stroke="#fff" stroke-width="6" />
      <Light d="M20 78Q30 38 64 22" width={10} opacity={0.9} />
      <Light d="M80 17l6-1" width={10} opacity={0.9} />
      <Shaded d="M32 142q68 20 136 0 8 0 8 8t-8 10q-68 20-136 0-8-2-8-10t8-8z" fill={metal} rim={4} />
    </>
  ),
  held: () => (
    <g transform="translate(10 -30) rotate(-8) scale(1.25)">
      <Shaded d="M-34 2L0-22q4 8 11 5 1 8 9 7 1 8 12 8v26q0 4-4 4h-58q-4 0-4-4z" fill={yellow} />
      <path d="M-34 2h66v6h-66z" fill="#fff0a8" />
      <circle cx="-14" cy="18" r="6" fill={hole} />
      <circle cx="12" cy="17" r="8" fill={hole} />
    </g>
  ),
} satisfies Costume;
