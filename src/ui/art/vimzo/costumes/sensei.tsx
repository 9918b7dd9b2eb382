import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { BothSides, Line, oval } from './shapes';

const cloth = '#e5839f';

export default {
  shoes: '#8a5a36',
  sleeves: cloth,
  beads: '#fff',
  pose: { mouth: 'hidden', look: [0, -3], left: { hand: [26, 170], elbow: [28, 154] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Line d="M44 170q56 12 112 0" color={ink} width={9} />
    </>
  ),
  front: () => (
    <>
      <Shaded
        d="M99 146c-12-10-30-8-42 8 8 0 12 2 14 8 2 26 12 42 28 54 16-12 26-28 28-54 2-6 6-8 14-8-12-16-30-18-42-8z"
        fill="#fff"
      />
      <Line d="M88 170q0 18 9 30M110 168q0 14-5 26" color="#d8d0ec" width={3.5} />
      <path d="M93 153q6 7 12 0z" fill={ink} />
      <BothSides>
        <Shaded
          d="M92 118C76 100 48 100 34 116 18 132 12 128-8 122c-4-1-8 4-4 8 10 12 30 18 44 8 16-12 34-20 54-14 6 2 10-2 6-6z"
          fill="#fff"
          rim={4}
        />
      </BothSides>
    </>
  ),
  held: () => (
    <g transform="translate(0 -4) scale(1.05)">
      <Shaded d="M-24-14h48q2 26-16 30H-8q-18-4-16-30z" fill="#3f8f7a" />
      <path d={oval(0, -14, 24, 6)} fill="#b7e08a" />
    </g>
  ),
} satisfies Costume;
