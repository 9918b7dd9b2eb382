import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line, oval } from './shapes';

const yellow = '#ffd034';

const donuts = [
  [0, '#ff8fc4'],
  [200, '#a5643f'],
] as const;

export default {
  shoes: '#5d40ad',
  beads: yellow,
  pose: {
    eyes: 'happy',
    mouth: 'laugh',
    left: { hand: [36, 8], elbow: [-34, 76], front: true },
    right: { hand: [164, 8], elbow: [234, 76], front: true },
  },
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#e8484a" rim={9} />
      <Shaded d={box(84, 164, 32, 18, 6)} fill={yellow} rim={3} />
    </>
  ),
  front: () => (
    <>
      <Line d="M48 114q-6 8 0 12t0-12M152 110q-6 8 0 12t0-12" color="#5fb6ea" width={5} />
      <Line d="M0 8H200" color="#8d84bd" width={8} />
      {donuts.map(([x, color]) => (
        <>
          <Shaded d={oval(x, 8, 17, 38)} fill="#e9b06a" rim={4} />
          <Shaded d={oval(x + (x ? 4 : -4), 8, 13, 33)} fill={color} rim={3} />
          <Line d={`M${x - 8} -8l4 5M${x + 4} -14l3 6M${x - 6} 20l5-4M${x + 3} 26l3-6`} color="#fff" />
        </>
      ))}
    </>
  ),
} satisfies Costume;
