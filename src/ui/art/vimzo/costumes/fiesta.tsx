import { Shaded } from '../../Shaded';
import { skin } from '../body';
import type { Costume } from './costume';
import { InCrown, Line, oval } from './shapes';

const pink = '#ff5f8a';
const yellow = '#ffd034';
const teal = '#2fb7a8';
const purple = '#5d40ad';
const orange = '#ff9d3c';

const lowerFringes = [
  [178, orange],
  [166, purple],
  [154, teal],
] as const;

const upperFringes = [
  [106, pink],
  [90, teal],
  [74, yellow],
  [58, orange],
  [42, pink],
] as const;

const sweets = [
  [38, 196, pink, -20],
  [168, 194, '#3e8ee0', 24],
] as const;

const teeth = 'l-6 8-6-8'.repeat(15);

export default {
  shoes: purple,
  sleeves: orange,
  beads: [pink, yellow, teal],
  beadsAt: { left: [28, 58], middle: [100, 36], right: [172, 58] },
  pose: { eyes: 'happy', mouth: 'laugh' },
  back: () => (
    <>
      <Line d="M100 30V-24" color="#a8714a" width={5} />
      <Line
        d="M28 58q-18 8-16 26t-10 24M28 58q-24 0-28 16t-14 14M172 58q18 8 16 26t10 24M172 58q24 0 28 16t14 14"
        color={pink}
        width={5}
      />
      <Line d="M28 58q-8 16-4 32M172 58q8 16 4 32" color={teal} width={5} />
    </>
  ),
  coat: () => (
    <>
      <InCrown>
        {lowerFringes.map(([y, color]) => (
          <path d={`M10 ${y}h180v12${teeth}z`} fill={color} />
        ))}
      </InCrown>
      <InCrown>
        <path d={oval(100, 138, 58, 25)} fill={skin[0]} />
      </InCrown>
    </>
  ),
  hat: () => (
    <InCrown>
      {upperFringes.map(([y, color]) => (
        <path d={`M10 ${y}h180v15${teeth}z`} fill={color} />
      ))}
    </InCrown>
  ),
  front: () => (
    <>
      {sweets.map(([x, y, color, turn]) => (
        <g transform={`translate(${x} ${y}) rotate(${turn}) scale(1.1)`}>
          <path d="M-6 0l-13-8v16zM6 0l13-8v16z" fill={color} />
          <Shaded d={oval(0, 0, 8)} fill={color} rim={3} />
        </g>
      ))}
    </>
  ),
  held: () => (
    <g transform="rotate(-12)">
      <Line d="M0 24V-84" color="#fff" width={11} />
      <Line d="M-4 10l8-6M-4-8l8-6M-4-26l8-6M-4-44l8-6M-4-62l8-6M-4-78l8-6" color={pink} width={6} />
    </g>
  ),
} satisfies Costume;
