import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line, oval } from './shapes';

const red = '#ff5b5b';
const suit = '#c6bfe6';
const steel = '#6f659f';
const orange = '#ff9d3c';

export default {
  shoes: steel,
  sleeves: suit,
  beads: red,
  beadsAt: { left: null, middle: [100, 0], right: null },
  pose: { mouth: 'laugh', left: { hand: [8, 150], elbow: [20, 146] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={suit} rim={9} />
      <g transform="translate(100 172) scale(.62)">
        <path d="M0-16l5 10 12 1-9 8 3 12L0 9l-11 6 3-12-9-8 12-1z" fill={orange} />
      </g>
    </>
  ),
  hat: () => (
    <>
      <Line d="M100 44q-12-8 0-14t0-16 0-14" color={steel} width={5} />
      <Line d="M34 66c-26-14-34 16-12 26M166 66c26-14 34 16 12 26" color="#8d97bd" width={8} />
      <Shaded d="M36 96C36 56 62 34 100 34s64 22 64 62z" fill="#c9d2ea" rim={10} />
      <Line
        d="M70 62h.1M90 54h.1M112 54h.1M132 62h.1M58 80h.1M79 78h.1M100 76h.1M122 78h.1M143 80h.1"
        color={steel}
        width={10.4}
      />
      <Shaded d="M26 90q74 16 148 0 10 0 10 8t-10 10q-74 16-148 0-10-2-10-10t10-8z" fill="#aab6d6" rim={4} />
    </>
  ),
  held: () => (
    <g transform="translate(-4 -22) rotate(-14)">
      <path d="M-8 18q8 26 16 0z" fill={orange} />
      <Shaded d="M-14 6l-16 18q14 0 18-4zM14 6l16 18q-14 0-18-4z" fill="#5d40ad" rim={3} />
      <Shaded d="M0-62c20 18 24 50 14 82h-28c-10-32-6-64 14-82z" fill="#fff" rim={6} />
      <Shaded d={oval(0, -18, 9)} fill="#5fb6ea" rim={3} />
      <path d="M0-62c7 6 12 14 15 22q-15 6-30 0c3-8 8-16 15-22z" fill={red} />
    </g>
  ),
} satisfies Costume;
