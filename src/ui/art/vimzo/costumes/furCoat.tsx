import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { BothSides, fluff } from './shapes';

const wool = '#b0617a';
const fluffy = '#fffaf2';

export default {
  shoes: '#84435c',
  sleeves: wool,
  beads: '#ff9fc4',
  beadsAt: { left: null, middle: [100, -2], right: null },
  pose: { eyes: 'happy', look: [0, -4] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={wool} rim={9} />
      <Shaded d={fluff(100, 174, 11, 18, 9)} fill={fluffy} rim={4} />
      <Shaded d={fluff(100, 190, 66, 10, 13)} fill={fluffy} rim={5} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M36 90C34 36 62 10 100 10s66 26 64 80z" fill={wool} rim={9} />
      <Light d="M58 44q6-14 18-20" width={6} />
      <BothSides>
        <Shaded d={fluff(20, 104, 25, 38, 11)} fill={fluffy} rim={7} />
      </BothSides>
      <Shaded d={fluff(100, 84, 72, 22, 13)} fill={fluffy} rim={7} />
    </>
  ),
} satisfies Costume;
