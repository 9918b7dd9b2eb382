import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line } from './shapes';

const cocoa = '#7a4630';
const dark = '#5c3222';
const milk = '#a5643f';

const pieces = [
  [54, 10],
  [54, 40],
  [86, 40],
  [118, 44],
] as const;

export default {
  shoes: dark,
  sleeves: cocoa,
  beads: '#fff1dc',
  beadsAt: { middle: [76, -8] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cocoa} rim={9} />
      <Line d="M76 160v26M100 162v26M124 160v26M46 174q54 12 108 0" color={dark} />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M46 10q0-8 8-8h44c0 12 10 14 16 10 0 12 10 16 18 12 0 14 12 16 22 12v72H46z"
        fill="#8a4f33"
        rim={8}
      />
      {pieces.map(([x, y]) => (
        <Shaded d={box(x, y, 27, 25, 5)} fill={milk} rim={4} />
      ))}
      <path d={box(86, 12, 12, 22, 4)} fill={milk} />
      <Shaded
        d="M40 72l10-9 10 9 10-9 10 9 10-9 10 9 10-9 10 9 10-9 10 9 10-9 10 9v36q-60 12-120 0z"
        fill="#d9d5ec"
        rim={4}
      />
      <Shaded d="M40 84q60 12 120 0v25q-60 12-120 0z" fill="#e5537f" rim={6} />
      <g transform="translate(100 102) scale(.5)">
        <path d="M0 14c-20-12-26-19-22-26 5-7 16-6 22 2 6-8 17-9 22-2 4 7-2 14-22 26z" fill="#fff" />
      </g>
    </>
  ),
} satisfies Costume;
