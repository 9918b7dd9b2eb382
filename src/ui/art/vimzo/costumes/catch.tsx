import { Inside, Light, Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const blue = '#4a9fe0';
const deepBlue = '#2f74b8';
const wool = '#e8584f';
const cream = '#fff1dc';
const fish = 'M-24 30C-8-6 40-22 92-20c40 2 68 20 88 40-20 22-48 38-88 40C40 62-8 60-24 30z';

export default {
  shoes: '#2f4780',
  sleeves: wool,
  beads: cream,
  beadsAt: { middle: null },
  fit: 0.9,
  pose: {
    eyes: 'happy',
    mouth: 'laugh',
    left: { hand: [8, 58], elbow: [-14, 110], front: true },
    right: { hand: [180, 54], elbow: [216, 108], front: true },
  },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={wool} rim={9} />
      <Line d="M44 168q56 12 112 0M62 180q38 7 76 0" color={cream} width={5.5} />
    </>
  ),
  front: () => (
    <>
      <Shaded
        d="M170 20C188-4 206-18 228-22c-6 16-8 28-8 42s2 26 8 42c-22-4-40-18-58-42zM74-14C84-38 112-46 136-40c-6 12-4 22 4 34z"
        fill={deepBlue}
      />
      <Shaded d={fish} fill={blue} rim={8} />
      <Inside d={fish}>
        <path d="M-30 36q100 30 200 2v40H-30z" fill="#d9f1ff" />
        <path d="M-30 36q100 30 200 2v40H-30z" fill={ink} opacity=".1" transform="translate(10 10)" />
      </Inside>
      <Line
        d="M40-6q14 26 0 50M72 4q8 8 0 16M98 0q8 8 0 16M124 4q8 8 0 16M86 24q8 8 0 16M112 22q8 8 0 16"
        color={deepBlue}
        width={4.5}
      />
      <Light d="M16 0q18-10 40-12" />
      <circle cx="14" cy="18" r="10" fill="#fff" />
      <circle cx="12" cy="19" r="5" fill={ink} />
      <Line d="M-16 36q8-4 14 2" color={ink} width={4} />
    </>
  ),
} satisfies Costume;
