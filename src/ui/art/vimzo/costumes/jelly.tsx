import { Light, Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { Line } from './shapes';

const deepPink = '#d96bb0';
const pink = '#f59cc2';

const threads = [
  [24, 190, deepPink],
  [46, 204, pink],
  [154, 204, pink],
  [176, 190, deepPink],
  [74, 210, deepPink],
  [126, 210, deepPink],
  [100, 204, pink],
] as const;

export default {
  shoes: null,
  beads: '#fff0f6',
  beadsAt: { left: [46, 66], middle: [100, 34], right: [154, 66] },
  pose: { eyes: 'happy', look: [0, 2] },
  back: () => (
    <>
      {threads.map(([x, y, color]) => (
        <Line d={`M${x} 92q-12 16 0 32t0 32 0 ${y - 156}`} color={color} width={10} />
      ))}
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M2 102C-2 36 44-8 100-8s102 44 98 110c-2 12-18 14-24 2-6 12-22 12-27 0-5 10-18 10-23 0-6 10-42 10-48 0-5 10-18 10-23 0-5 12-21 12-27 0-6 12-22 10-24-2z"
        fill="#ff8fc4"
        rim={12}
      />
      <Light d="M24 66Q36 22 72 8" width={9} opacity={0.6} />
    </>
  ),
} satisfies Costume;
