import { Light, Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { Line } from './shapes';

const sky = '#8fdcf7';
const floss = '#ffa9d0';

export default {
  shoes: null,
  beads: [sky, '#ffd667', sky],
  beadsAt: { left: [22, 44], middle: [100, -10], right: [178, 44] },
  pose: { eyes: 'happy', mouth: 'laugh', look: [0, -8] },
  lift: 14,
  back: () => (
    <Shaded
      d="M40 170C10 176-12 152 0 128-18 112-14 84 8 76 20 40 180 40 192 76c22 8 26 36 8 52 12 24-10 48-40 42-20 12-100 12-120 0z"
      fill={floss}
      rim={11}
    />
  ),
  coat: () => (
    <>
      <Shaded d="M52 158q48 14 96 0l-40 62q-8 8-16 0z" fill="#fff" rim={8} />
      <path d="M68 161l14 2 16 60-6-2zM104 163h16l-14 58-5 2z" fill="#6fd3c1" />
      <path
        d="M20 158C20 132 34 130 42 136 40 150 58 160 76 158 60 176 30 176 20 158zM180 158c0-26-14-28-22-22 2 14-16 24-34 22 16 18 46 18 56 0z"
        fill={floss}
      />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M36 118C10 124-8 100 2 78-12 56 2 32 26 36 24 8 56-6 74 8 86-14 118-14 128 8c20-14 50 0 48 28 24-4 36 20 24 42 8 22-12 46-38 40-12 8-24 2-28-8-14 8-54 8-68 0-4 10-18 16-30 8z"
        fill={floss}
        rim={11}
      />
      <Line
        d="M40 66q-4-20 18-24M82 34q14-18 34-4M144 46q22 0 18 22M66 80q12-18 32-8M116 76q12-12 26-2M22 92q4-10 14-8"
        color="#ff7fb6"
        width={6}
      />
      <Light d="M20 62q2-12 12-14" width={6} />
    </>
  ),
} satisfies Costume;
