import { Light, Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { Line, oval } from './shapes';

const scales = '#23b5a8';
const fin = '#5fe0c8';
const pink = '#ff8fb4';

const scalePlaces = [
  [58, 170],
  [79, 174],
  [100, 176],
  [121, 174],
  [142, 170],
  [69, 184],
  [90, 188],
  [111, 188],
  [132, 184],
] as const;

export default {
  shoes: null,
  beads: '#ffd34f',
  pose: { eyes: 'wink', right: { hand: [150, 170], elbow: [172, 164] } },
  fit: 0.95,
  back: () => (
    <>
      <Shaded
        d="M104 172c34 22 70 14 76-26 2-12 0-20-2-28l22-2c8 50-18 84-60 84-28 0-52-12-64-28z"
        fill={scales}
        rim={7}
      />
      <Shaded
        d="M178 124c-4-18-36-22-38-62 26 2 40 18 46 34 4-18 16-34 42-38 2 40-22 46-26 64z"
        fill={fin}
        rim={7}
      />
    </>
  ),
  coat: () => (
    <>
      <Shaded d="M30 150q70 22 140 0c-6 36-34 50-62 50H92c-32 0-58-18-62-50z" fill={scales} rim={9} />
      {scalePlaces.map(([x, y]) => (
        <Line d={`M${x - 9} ${y}q9 10 18 0`} color="#8ff0dc" width={3.6} />
      ))}
      <Line d="M32 154q68 20 136 0" color={fin} width={7} />
    </>
  ),
  hat: () => (
    <g transform="translate(132 98) rotate(12) scale(1.1)">
      <Shaded d="M0-24l7 14 16 2-12 11 3 16-14-8-14 8 3-16-12-11 16-2z" fill="#ff7a66" rim={4} />
      <circle r="3" fill="#fff" />
    </g>
  ),
  held: () => (
    <g transform="translate(-4 -14) rotate(-8) scale(.92)">
      <Shaded d={oval(0, -30, 24, 30)} fill={pink} />
      <path d={oval(0, -30, 16, 22)} fill="#dff6ff" />
      <Light d="M-6-34q2-8 8-10" width={4} opacity={1} />
      <Line d="M0 2v24" color={pink} width={9} />
    </g>
  ),
} satisfies Costume;
