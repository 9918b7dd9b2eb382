import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { poses } from '../poses';
import type { Costume } from './costume';
import { box, Line, oval } from './shapes';

const soot = '#4a3a80';

export default {
  beads: '#ffe066',
  beadsAt: { left: [2, 32], middle: [100, -2], right: [198, 32] },
  pose: {
    eyes: 'wide',
    mouth: 'hidden',
    look: [0, 2],
    left: poses.cheer.left,
    right: { hand: [190, 102], elbow: [184, 132] },
  },
  coat: () => (
    <>
      <path d={oval(54, 168, 13, 7)} fill={soot} opacity=".35" />
      <path d={oval(138, 171, 16, 8)} fill={soot} opacity=".35" />
    </>
  ),
  hat: () => (
    <Shaded
      d="M26 116L4 80l20 3L8 38l32 22L46 8l26 34L100 4l28 38 26-34 6 52 32-22-16 45 20-3-22 36-14-12-12 15-13-16-14 17-13-17-14 17-14-17-13 16-14-16-12 13z"
      fill={soot}
      rim={7}
    />
  ),
  front: () => <Line d="M80 152l7-6 7 7 7-7 7 7 7-7 6 6" color={ink} width={4.4} />,
  held: () => (
    <>
      <Line d="M0 6q-14 30 6 50t-12 34" color={ink} width={5} />
      <g transform="translate(0 -6)">
        <Shaded d={box(-14, -30, 28, 28, 8)} fill="#fff" />
        <Line d="M-6-32v-13M6-32v-13" color="#8d84bd" width={5} />
      </g>
    </>
  ),
  heldRight: () => (
    <g transform="translate(0 -12) rotate(6) scale(1.1)">
      <Shaded d="M4-52L-20-12h14l-8 30L20-24H5l12-28z" fill="#ffd034" rim={4} />
    </g>
  ),
} satisfies Costume;
