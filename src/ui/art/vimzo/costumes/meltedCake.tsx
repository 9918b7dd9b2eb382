import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line } from './shapes';

const pink = '#ff5f8a';
const icing = '#ff9fc4';
const sponge = '#f0c080';

export default {
  shoes: null,
  beads: [pink, '#e8484a', pink],
  beadsAt: { middle: [84, 34] },
  pose: { mouth: 'oh', look: [0, 2] },
  back: () => (
    <Shaded
      d="M-6 196c-6-14 10-20 28-18 10-10 146-10 156 0 18-2 34 4 28 18-4 10-40 12-106 12S-2 206-6 196z"
      fill={icing}
    />
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={sponge} rim={9} />
      <Shaded
        d="M30 146q70 20 140 0 4 10-2 18-4 12-14 8-4-4-8-2-2 22-12 20-8-2-8-14-10-2-14 2-2 10-10 10t-10-10q-8-2-14 0-2 20-12 20-8-2-8-18-6-4-12-2-10 2-12-10-8-6-4-24z"
        fill={icing}
      />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M48 60q0-10 10-10h84q10 0 10 10v44q-52 10-104 0z" fill={sponge} rim={8} />
      <Line d="M52 88q48 8 96 0" color="#c9824a" width={6} />
      <Shaded
        d="M40 64c-4-16 10-24 24-22h72c16-2 28 8 24 22-2 10 0 20-2 34-2 12-14 12-14 0V84c-6-8-14-6-16 2-2 10-14 10-16 0-4-8-14-8-18 0v16c0 12-16 12-16 0V84c-6-6-12-4-14 2v30c0 14-18 14-18 0 0-20-4-36-6-52z"
        fill={icing}
        rim={6}
      />
    </>
  ),
  front: () => (
    <g transform="translate(122 46) rotate(24)">
      <Shaded d={box(-7, -40, 14, 42, 4)} fill="#8fdcf7" rim={4} />
      <Line d="M-5-12l10-6M-5-26l10-6" color="#fff" />
      <path d="M0-70c10 12 12 18 8 24-4 6-12 6-16 0-4-6 0-14 8-24z" fill="#ff9d3c" />
      <path d="M0-58q8 10 0 14-8-4 0-14z" fill="#ffe08a" />
    </g>
  ),
} satisfies Costume;
