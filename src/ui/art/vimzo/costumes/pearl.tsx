import { Shaded } from '../../Shaded';
import { poses } from '../poses';
import type { Costume } from './costume';
import { Line } from './shapes';

const lilac = '#a98cf5';

export default {
  shoes: null,
  beads: '#f1e8ff',
  pose: { eyes: 'happy', mouth: 'laugh', look: [0, -6], left: poses.cheer.left, right: poses.cheer.right },
  back: () => (
    <>
      <Shaded
        d="M60 190C20 180-14 130-8 84c0-14 16-20 24-8 0-30 14-50 28-52 12-2 18 6 20 14 6-24 18-38 36-38s30 14 36 38c2-8 8-16 20-14 14 2 28 22 28 52 8-12 24-6 24 8 6 46-28 96-68 106z"
        fill={lilac}
        rim={9}
      />
      <path
        d="M64 184C32 172 4 128 8 92c2-8 10-6 14 6 0-34 12-56 24-58 10 0 16 12 18 26 4-30 18-50 36-50s32 20 36 50c2-14 8-26 18-26 12 2 24 24 24 58 4-12 12-14 14-6 4 36-24 80-56 92z"
        fill="#ffd9ea"
      />
    </>
  ),
  coat: () => (
    <>
      <Shaded
        d="M-2 156q4-8 13-6 16 10 30 2 14 10 30 2 14 10 29 2 15 8 29-2 16 8 30-2 14 8 30-2 9-2 13 6c-4 32-50 50-102 50S2 188-2 156z"
        fill={lilac}
        rim={9}
      />
      <Line
        d="M42 168q8 16 22 24M100 170v28M158 168q-8 16-22 24M71 170q4 16 12 26M129 170q-4 16-12 26"
        color="#7c5fd0"
        width={5}
      />
    </>
  ),
} satisfies Costume;
