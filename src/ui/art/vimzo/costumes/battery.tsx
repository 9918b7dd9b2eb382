import { Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box } from './shapes';

const red = '#ff5b5b';
const grey = '#d3cce8';

export default {
  shoes: null,
  beads: [red, grey, grey],
  pose: {
    eyes: 'closed',
    mouth: 'oh',
    look: [0, -10],
    left: { hand: [8, 146], elbow: [18, 142], front: true },
    right: { hand: [186, 146], elbow: [180, 142], front: true },
  },
  coat: () => (
    <>
      <Shaded d={box(186, 162, 20, 28, 8)} fill="#8d84bd" rim={4} />
      <Shaded d={box(-4, 148, 196, 56, 18)} fill="#fff" rim={7} />
      <path d={box(7, 159, 174, 34, 10)} fill="#3f2a80" />
      <path d={box(13, 165, 36, 22, 6)} fill={red} />
      <path d={box(55, 165, 36, 22, 6) + box(97, 165, 36, 22, 6) + box(139, 165, 36, 22, 6)} fill="#5d47a0" />
    </>
  ),
} satisfies Costume;
