import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box, Line } from './shapes';

const purple = '#5d40ad';

export default {
  beads: '#ff8fb4',
  beadsAt: { left: null, middle: [100, -4], right: null },
  coat: () => (
    <>
      <Line d="M38 104Q42 172 100 176 158 172 162 104" color={purple} width={7} />
      <Shaded d={box(90, 168, 20, 15, 4)} fill="#ffd667" rim={3} />
    </>
  ),
  hat: () => (
    <g transform="translate(100 106) scale(1.42) translate(-100 -108)">
      <Shaded
        d="M52 110c-18-1-24-20-13-30-7-17 7-32 23-29 5-16 26-20 34-9l4 12 4-12c8-11 29-7 34 9 16-3 30 12 23 29 11 10 5 29-13 30-7 9-20 8-26 2-9 7-35 7-44 0-6 6-19 7-26-2z"
        fill="#ff9dbd"
        rim={9}
      />
      <Line
        d="M100 48v58M62 62q14-4 16 8t14 8M46 88q16 6 22-6M84 56q-4 10 6 12M78 98q2-10 12-10M138 62q-14-4-16 8t-14 8M154 88q-16 6-22-6M122 98q-2-10-12-10"
        color="#e0608f"
        width={4.6}
      />
    </g>
  ),
  front: () => (
    <>
      <Line d="M168 88q26 0 28 26" color="#fff" width={4.5} />
      <g transform="translate(198 140) rotate(14) scale(1.55)">
        <Shaded d="M-14-10L0-22 14-10V20q0 4-4 4h-20q-4 0-4-4z" fill="#fff" rim={3} />
        <circle cy="-11" r="3.4" fill={purple} />
        <Line d="M-7 2h14M-7 9h14M-7 16h8" color="#ff9d3c" width={3.4} />
      </g>
    </>
  ),
} satisfies Costume;
