import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line, oval } from './shapes';

const oilskin = '#2f9fb3';
const red = '#ff5f54';

export default {
  shoes: '#24778c',
  sleeves: oilskin,
  beads: '#fff6e6',
  beadsAt: { middle: [100, 36] },
  pose: { look: [-4, -2], left: { hand: [20, 162], elbow: [27, 148] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={oilskin} rim={9} />
      <circle cx="100" cy="169" r="4" fill="#fff6e6" />
      <circle cx="100" cy="181" r="4" fill="#fff6e6" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M60 104C60 66 74 48 100 48s40 18 40 56z" fill={oilskin} rim={8} />
      <path d="M60 94q40-10 80 0v10H60z" fill="#fff6e6" />
      <Shaded
        d="M100 94c34 0 60 4 72 17 6 7-1 13-9 10-36-12-90-12-126 0-8 3-15-3-9-10 12-13 38-17 72-17z"
        fill={oilskin}
      />
      <Light d="M74 80q3-12 11-17" />
    </>
  ),
  held: () => (
    <>
      <Line d="M8 30Q-4-90 20-184" color="#9a5b34" width={7.5} />
      <Line d="M20-184Q-36-176-34-96" color="#8d84bd" width={3.5} />
      <Line d="M-34-100v-12M-34-62v14" color="#5a3d8f" width={5} />
      <Shaded d={oval(-34, -80, 19)} fill={red} />
      <path d="M-53-80a19 19 0 0 1 38 0z" fill="#fff6e6" />
      <Light d="M-46-86q2-6 8-8" opacity={0.9} />
    </>
  ),
} satisfies Costume;
