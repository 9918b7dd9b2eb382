import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box, heart, Line, oval } from './shapes';

const grain = '#d8d0ec';

export default {
  shoes: null,
  beads: '#fff',
  bead: (x, y) => (
    <g transform={`translate(${x} ${y}) rotate(${(x - 100) / 6})`}>
      <Shaded d={box(-17, -17, 34, 34, 7)} fill="#fff" rim={6} />
      <circle cx="-6" cy="-6" r="2" fill={grain} />
      <circle cx="4" cy="2" r="2" fill={grain} />
      <circle cx="-5" cy="7" r="2" fill={grain} />
      <circle cx="7" cy="-7" r="2" fill={grain} />
    </g>
  ),
  beadsAt: { middle: [100, 44] },
  pose: { eyes: 'happy', look: [0, -8] },
  back: () => (
    <>
      <Shaded d={oval(100, 200, 104, 12)} fill="#ff9fbf" rim={4} />
      <path d="M176 160c44-8 46 36-8 28" fill="none" stroke="#ff8fb4" stroke-width="13" />
    </>
  ),
  coat: () => (
    <>
      <path d={oval(100, 154, 90, 12)} fill="#b56a3a" />
      <Shaded d="M6 150q94 26 188 0c2 34-24 54-60 54H66C30 204 4 184 6 150z" fill="#ffb3cf" rim={9} />
      <Line d="M9 156q91 24 182 0" color="#fff" width={7} />
      <path d={heart} fill="#ff5f8a" transform="translate(100 186) scale(.6)" />
    </>
  ),
  held: () => (
    <>
      <Line d="M-4 22L-16-46" color="#8d84bd" width={7} />
      <Shaded d={oval(-18, -60, 12, 18)} fill="#b9b2cf" rim={4} />
    </>
  ),
} satisfies Costume;
