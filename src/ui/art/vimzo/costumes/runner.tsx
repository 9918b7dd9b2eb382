import { Shaded } from '../../Shaded';
import { skin } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const green = '#3fb56b';

const Shoe = ({ transform }: { transform: string }) => (
  <g transform={transform}>
    <Shaded d="M-20-12h18c4 8 14 8 22 12 6 4 8 10 6 16h-46q-6-12 0-28z" fill="#3e8ee0" rim={4} />
    <Line d="M-20 17h44" color="#fff" width={6} />
  </g>
);

export default {
  shoes: null,
  beads: green,
  pose: {
    eyes: 'happy',
    mouth: 'laugh',
    look: [0, -6],
    left: { hand: [2, 104], elbow: [8, 138] },
    right: { hand: [200, 100], elbow: [190, 136] },
  },
  fit: 0.93,
  lift: 4,
  tilt: 7,
  back: () => (
    <>
      <Line d="M56 176Q36 190 22 178" color={skin[1]} width={15} />
      <Shoe transform="translate(14 172) rotate(64)" />
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={green} rim={9} />
      <Line d="M128 178Q150 184 154 196" color={skin[1]} width={15} />
      <Shoe transform="translate(160 196) rotate(-14)" />
    </>
  ),
  hat: () => (
    <>
      <Line d="M28 104q72 14 144 0" color="#fff" width={13} />
      <Line d="M28 104q72 14 144 0" color={green} width={4.5} />
    </>
  ),
  front: () => (
    <>
      <Shaded
        d="M-22 134c14 0 22 14 52 18 48 10 92 10 140 0 30-6 34-26 54-26-4 8-2 14 4 20-18 0-28 20-56 26-50 10-94 10-144 0-28-4-38-16-54-16 6-6 8-14 4-22z"
        fill="#ff5b5b"
      />
      <Line d="M44 163h.1M72 167h.1M100 169h.1M128 167h.1M156 163h.1" color="#fff" width={9} />
    </>
  ),
} satisfies Costume;
