import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line } from './shapes';

const glow = '#5fe0d8';
const slate = '#5a6894';
const white = '#f4f8ff';

export default {
  shoes: slate,
  sleeves: '#8797be',
  beads: glow,
  pose: {
    eyes: 'hidden',
    mouth: 'laugh',
    look: [0, 3],
    left: { hand: [-4, 120], elbow: [10, 146] },
    right: { hand: [204, 112], elbow: [188, 142] },
  },
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#c3cdea" rim={9} />
      <Line d="M80 174h40" color={glow} width={6} />
    </>
  ),
  front: () => (
    <>
      <Line d="M28 116q72 8 146 0" color={slate} width={13} />
      <Shaded d={box(42, 100, 116, 46, 18)} fill={white} rim={7} />
      <path d={box(52, 108, 94, 28, 13)} fill="#3f2a80" />
      {[76, 122].map(x => (
        <path d={`M${x} 133c-15-8-17-14-14-18 4-5 11-4 14 1 3-5 10-6 14-1 3 4 1 10-14 18z`} fill="#ff8fb4" />
      ))}
    </>
  ),
  held: () => (
    <>
      <circle cy="-16" r="15" fill="none" stroke="#5a6894" stroke-width="7" />
      <Line d="M0-4v16" color={white} width={10} />
    </>
  ),
  heldRight: () => (
    <>
      <circle cy="-16" r="15" fill="none" stroke="#5a6894" stroke-width="7" />
      <Line d="M0-4v16" color={white} width={10} />
    </>
  ),
} satisfies Costume;
