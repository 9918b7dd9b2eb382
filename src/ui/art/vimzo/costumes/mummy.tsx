import { Shaded } from '../../Shaded';
import { skin } from '../body';
import type { Costume } from './costume';
import { InCrown, Line } from './shapes';

const linen = '#fff8e8';
const shade = '#dcc69a';
const seam = '#c2a66f';
const pillow = '#8f78d6';

export default {
  skin: [linen, shade],
  shoes: shade,
  beads: '#45c9a8',
  fit: 0.94,
  pose: {
    eyes: 'closed',
    mouth: 'oh',
    look: [0, -2],
    left: { hand: [-8, 132], elbow: [12, 150] },
    right: { hand: [208, 132], elbow: [188, 150] },
  },
  /* Its pillow. */
  back: () => (
    <g transform="rotate(-7 100 80)">
      <Shaded
        d="M0 4q100 20 200 0 16-4 14 12-14 62 0 124 2 16-14 12-100-20-200 0-16 4-14-12 14-62 0-124-2-16 14-12z"
        fill={pillow}
        rim={11}
      />
      <Line d="M16 20q84 14 168 0M14 36q-6 42 0 84M186 36q6 42 0 84" color="#b9a8ee" width={5} />
    </g>
  ),
  coat: () => (
    <InCrown>
      <Line
        d="M14 88q20 10 48 8M84 66q18 8 34-2M78 90q24 10 48-4M136 98q26 0 48-14M10 166q90 26 180-6M26 184q74 14 150-6"
        color={seam}
        width={5}
      />
      <path d="M10 112q90-18 180 6v38q-90 14-180-4z" fill={skin[0]} />
      <path d="M166 112h26l-8 46h-22z" fill={skin[1]} />
      <Line d="M10 112q90-18 180 6M10 152q90 18 180 4" color={seam} width={5} />
    </InCrown>
  ),
  front: () => (
    <>
      <Shaded
        d="M-18 134c-4 18 6 26 0 44-2 8 4 12 10 8 12-14 2-30 10-48zM200 136c-6 18 6 30-4 50-2 8 8 10 12 4 12-18 4-36 10-52z"
        fill={linen}
        rim={4}
      />
    </>
  ),
} satisfies Costume;
