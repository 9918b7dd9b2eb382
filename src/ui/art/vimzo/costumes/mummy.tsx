import { Shaded } from '../../Shaded';
import { skin } from '../body';
import type { Costume } from './costume';
import { InCrown, Line } from './shapes';

const linen = '#fbf5e6';
const seam = '#bfa878';

export default {
  skin: ['#f8f0dd', '#d2c09a'],
  shoes: '#d9cbb0',
  beads: '#45c9a8',
  pose: {
    mouth: 'oh',
    left: { hand: [-4, 118], elbow: [12, 144] },
    right: { hand: [204, 118], elbow: [188, 144] },
  },
  back: () => (
    <Shaded
      d="M160 164c24 0 24 24 40 22 14-2 20 8 18 20-20 8-30-2-36-10-8-10-18-8-30-12zM150 84c16-24 30-14 40-34 4-10 16-12 22-2-4 18-16 18-22 30-8 16-18 18-34 22z"
      fill={linen}
      rim={4}
    />
  ),
  coat: () => (
    <InCrown>
      <path d="M14 116Q100 100 190 120L184 154Q100 160 14 150z" fill={skin[0]} />
      <path d="M168 100l16 0-4 60-16 0z" fill={skin[1]} />
      <Line
        d="M18 86l70 22M84 70l36-10M84 86l40-8M116 98l66-12M14 102l60 10M18 166l150 6M30 180l100-8"
        color={seam}
        width={4.5}
      />
    </InCrown>
  ),
  hat: () => (
    <InCrown>
      <path d="M116 96L190 112V146z" fill={linen} />
      <Line d="M124 104l62 36" color={seam} width={4.5} />
    </InCrown>
  ),
} satisfies Costume;
