import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { fluff } from './shapes';

const wool = '#b0617a';
const fluffy = '#fffaf2';

export default {
  shoes: '#84435c',
  sleeves: wool,
  beads: '#ff9fc4',
  beadsAt: { left: null, middle: [100, -8], right: null },
  pose: { eyes: 'happy', look: [0, -3] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={wool} rim={9} />
      <Shaded d={fluff(100, 184, 84, 14, 17)} fill={fluffy} rim={7} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M40 84C36 30 62 4 100 4s64 26 60 80z" fill={wool} rim={9} />
      <Light d="M60 40q6-14 18-20" width={6} />
      <Shaded d={fluff(100, 80, 90, 23, 15)} fill={fluffy} rim={7} />
    </>
  ),
} satisfies Costume;
