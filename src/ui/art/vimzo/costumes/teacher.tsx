import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line } from './shapes';

const red = '#e8484a';
const tweed = '#c98f62';

export default {
  shoes: '#7d4e30',
  sleeves: tweed,
  beads: red,
  pose: { right: { hand: [186, 126], elbow: [184, 148] } },
  back: () => (
    <>
      <Shaded d={box(6, -26, 188, 118, 12)} fill="#b0713f" rim={6} />
      <path d={box(16, -16, 168, 98, 6)} fill="#2f7f62" />
      <Line
        d="M44-6v26M60 7h16M68-1v16M92-6v26M110 3h16M110 12h16M142-2q14-10 16 4 0 6-9 9v3M149 22h.1"
        color="#fff"
        width={5.5}
      />
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={tweed} rim={9} />
      <path d="M78 158h44l-22 22z" fill="#fff" />
      <Shaded d="M100 166l-16-8v16zM100 166l16-8v16z" fill={red} rim={3} />
    </>
  ),
  front: () => (
    <>
      {[74, 124].map(x => (
        <circle cx={x} cy="134" r="19" fill="#fff" fill-opacity=".25" stroke="#5d40ad" stroke-width="5.5" />
      ))}
      <Line d="M93 132q6-4 12 0" color="#5d40ad" width={5.5} />
    </>
  ),
  heldRight: () => (
    <>
      <Line d="M0 14L10-84" color="#ffe0b0" width={7} />
      <circle cx="10" cy="-86" r="6" fill={red} />
    </>
  ),
} satisfies Costume;
