import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { Line, oval } from './shapes';

const pink = '#ff5f8a';
const yellow = '#ffd034';

const gems = [
  [60, 100, pink],
  [80, 103, yellow],
  [100, 104, '#5fb6ea'],
  [120, 103, yellow],
  [140, 100, pink],
] as const;

export default {
  shoes: null,
  sleeves: '#ff8fb4',
  beads: '#e8484a',
  beadsAt: { middle: [100, 8] },
  pose: { eyes: 'wink', look: [0, -5] },
  coat: () => (
    <>
      <Shaded d="M20 152q80 20 160 0l-18 50q-62 14-124 0z" fill="#6fd3c1" rim={9} />
      <Line d="M48 162l10 42M74 166l5 42M100 167v42M126 166l-5 42M152 162l-10 42" color="#3fb0a0" width={5} />
      <Shaded
        d="M14 154c0-10 14-14 20-6 8-4 16 0 20 6 8-4 18 0 22 4 8-4 18-4 24 0 8-4 18-4 24 0 4-4 14-8 22-4 4-6 12-10 20-6 6-8 20-4 20 6 0 12-14 14-20 10-52 12-100 12-132 0-6 4-20 2-20-10z"
        fill="#fff"
        rim={4}
      />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M46 104c-10-18 4-30 14-28-4-18 10-26 20-24C82 34 92 26 100 14c8 12 18 20 20 38 10-2 24 6 20 24 10-2 24 10 14 28-24 10-84 10-108 0z"
        fill="#fff"
        rim={7}
      />
      <Line d="M64 82q38 16 74-4M82 56q20 12 38-4" color="#ffc4d9" width={6} />
      {gems.map(([x, y, color]) => (
        <Shaded d={`M${x - 9} ${y + 7}v-9a9 9 0 0 1 18 0v9z`} fill={color} rim={3} />
      ))}
    </>
  ),
  held: () => (
    <>
      <Line d="M0 36V-40" color="#fff" width={8} />
      <Shaded d={oval(0, -64, 32)} fill={pink} rim={6} />
      <Line d="M0-64c6-8 14 0 10 8-6 12-26 8-26-8 0-20 28-26 38-8" color="#fff" width={7} />
    </>
  ),
} satisfies Costume;
