import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const cloth = '#7d6bb8';
const felt = '#b98a5a';
const purple = '#5d40ad';

export default {
  shoes: '#4b3b85',
  sleeves: cloth,
  beads: '#ffc23d',
  beadsAt: { left: null, middle: [112, 24] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Shaded d="M52 156q48 16 96 0l-38 16 8 20-18-10-18 10 8-20z" fill="#ff7a4d" rim={4} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M62 98C58 66 76 38 100 40c24-2 42 26 38 58z" fill={felt} rim={8} />
      <Line d="M84 50q6 14 0 26M116 50q-6 14 0 26" color="#8a5a36" opacity={0.6} />
      <Line d="M62 90q38 9 76 0" color={purple} width={8} />
      <Shaded
        d="M-2 88q40 12 102 6 62 6 102-6 14-4 10 8-8 18-112 18T-12 96q-4-12 10-8z"
        fill={felt}
        rim={6}
      />
    </>
  ),
  held: () => (
    <>
      <Line d="M0 40V-156" color="#8d84bd" width={7} />
      <g transform="translate(0 -38) rotate(-4)">
        <Shaded d="M2-118q22-10 36 0t32-2v44q-18 8-34 0t-34 2z" fill={purple} />
        <path d="M38-112a16 16 0 1 0 12 26 14 14 0 0 1-12-26z" fill="#ffe08a" />
      </g>
    </>
  ),
} satisfies Costume;
