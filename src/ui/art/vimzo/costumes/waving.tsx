import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box } from './shapes';

export default {
  beads: '#a98cf5',
  pose: { mouth: 'laugh', right: { hand: [174, 120], elbow: [180, 142] } },
  heldRight: () => (
    <g transform="translate(6 -8) rotate(8) scale(.98)">
      <Shaded
        d="M-20 6c-8-10-8-24-12-32-6-10-18-14-22-24-2-8 8-14 16-8l16 14-4-34c-2-12 14-15 17-3l3 16 1-24c1-12 17-12 18 0l1 24 5-19c3-11 18-8 16 4l-3 24 6-10c6-9 18-2 14 8-8 18-10 26-14 42-2 10-6 18-12 22z"
        fill="#7757cc"
        rim={7}
      />
      <Shaded d={box(-24, 2, 54, 16, 8)} fill="#fff" rim={3} />
    </g>
  ),
} satisfies Costume;
