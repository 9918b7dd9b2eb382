import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const coral = '#ff7a4d';
const purple = '#5d40ad';

export default {
  shoes: '#3e8ee0',
  sleeves: '#fff',
  beads: coral,
  pose: {
    eyes: 'happy',
    mouth: 'laugh',
    left: { hand: [2, 140], elbow: [16, 150] },
    right: { hand: [198, 140], elbow: [184, 150] },
  },
  lift: 14,
  back: () => <Line d="M2 140C-26 20 40-12 100-12S226 20 198 140" color="#ff5b8a" width={7} />,
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#fff" rim={9} />
      <Line d="M48 169q52 11 104 0" color={coral} width={8} />
    </>
  ),
  hat: () => (
    <>
      <Line d="M28 105q72 14 144 0" color={coral} width={14} />
      <Line d="M30 101q70 13 140 0" color="#ffb08a" width={3} />
    </>
  ),
  held: () => <Line d="M0 12V-14" color={purple} width={12} />,
  heldRight: () => <Line d="M0 12V-14" color={purple} width={12} />,
} satisfies Costume;
