import { Shaded } from '../../Shaded';
import { awake, ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line, oval } from './shapes';

const coral = '#ff7a4d';
const bark = '#cb8d56';
const wood = '#985d3f';
const leaf = '#2a9a66';
const lime = '#7fd06a';
const fern = '#3fb08a';
const cream = '#fff1dc';

const leaves = [
  [-84, leaf],
  [-56, lime],
  [-28, fern],
  [0, '#b5e06a'],
  [28, fern],
  [56, lime],
  [84, leaf],
] as const;

const pearls = [
  [56, 172, cream],
  [78, 176, lime],
  [100, 178, '#ffd034'],
  [122, 176, lime],
  [144, 172, cream],
] as const;

export default {
  shoes: wood,
  sleeves: bark,
  beads: coral,
  fit: 0.94,
  back: () => (
    <>
      {leaves.map(([turn, color]) => (
        <g transform={`translate(100 120) rotate(${turn})`}>
          <Shaded d="M0 0C-34-34-30-92 0-128 30-92 34-34 0 0z" fill={color} rim={7} />
          <Line d="M0-30v-76M0-60l-12-12M0-60l12-12M0-82l-10-11M0-82l10-11" color="#fff" opacity={0.45} />
        </g>
      ))}
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={bark} rim={9} />
      <Line d="M40 162q60 18 120 0" color={coral} width={7} />
      {pearls.map(([x, y, color]) => (
        <Shaded d={oval(x, y, 7)} fill={color} rim={3} />
      ))}
    </>
  ),
  held: () => (
    <>
      <Line d="M0 34V-40" color={wood} width={10} />
      <g transform="translate(-2 -78) scale(.3) translate(-100 -100)">
        <path d={awake.outline} fill="#ffe08a" />
        <circle cx="72" cy="134" r="12" fill={ink} />
        <circle cx="126" cy="134" r="12" fill={ink} />
        <Line d="M84 156q16 10 32 0" color={ink} width={9} />
      </g>
    </>
  ),
} satisfies Costume;
