import { Shaded } from '../../Shaded';
import { ink, skin } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const red = '#e8484a';
const plank = '#d99a5a';
const grain = '#a8683a';

export default {
  shoes: null,
  sleeves: '#fff',
  beads: red,
  pose: {
    mouth: 'oh',
    left: { hand: [12, 104], elbow: [16, 132] },
    right: { hand: [188, 104], elbow: [184, 132] },
  },
  fit: 0.94,
  back: () => (
    <Shaded
      d="M160 100c18-10 22 4 44-10 2 14-8 22-22 20 12 6 18 14 30 14-6 12-24 12-34 2-8-8-16-8-22-10z"
      fill={red}
      rim={4}
    />
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#fff" rim={9} />
      <path d="M78 158h44l-22 22z" fill={skin[0]} />
      <Line d="M76 157l30 30M124 157l-24 24" color="#cfc6ea" />
      <Line d="M44 172q56 12 112 0M98 178l-12 20M104 178l14 18" color={ink} width={8} />
    </>
  ),
  hat: () => (
    <>
      <Line d="M28 104q72 14 144 0" color={red} width={13} />
      <circle cx="100" cy="111" r="7" fill="#fff" />
    </>
  ),
  held: () => (
    <g transform="translate(0 -14) rotate(-14) scale(.92)">
      <Shaded d="M-24-52h44l8 14-10 12 10 14-10 14 6 16h-48z" fill={plank} rim={6} />
      <Line d="M-14-40v50M0-44v40" color={grain} width={3.5} />
    </g>
  ),
  heldRight: () => (
    <g transform="translate(0 -14) rotate(14) scale(.92)">
      <Shaded d="M24-52h-44l-4 14 10 12-10 14 10 14-10 16h48z" fill={plank} rim={6} />
      <Line d="M14-40v50M0-38v34" color={grain} width={3.5} />
    </g>
  ),
} satisfies Costume;
