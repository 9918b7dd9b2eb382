import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { box, Line, oval } from './shapes';

const moon = '#ffe08a';
const cloth = '#5b6fd6';
const amber = '#ffc23d';

export default {
  shoes: '#3c4cab',
  sleeves: cloth,
  beads: moon,
  beadsAt: { middle: [16, 22] },
  pose: { mouth: 'oh', right: { hand: [176, 134], elbow: [186, 156], front: true } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Line d="M66 168h.1M100 176h.1M134 168h.1" color={moon} width={8} />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M58 100C60 62 80 40 104 42c22 2 36 24 38 58zM104 42C76 22 42 10 16 20c22 6 38 24 46 52z"
        fill={cloth}
        rim={7}
      />
      <Shaded d={box(52, 88, 96, 19, 9)} fill="#fff" rim={4} />
      <path d="M104 54a14 14 0 1 0 14 18 12 12 0 0 1-14-18z" fill={moon} />
    </>
  ),
  front: () => (
    <g transform="translate(122 136) rotate(-32) scale(1.06)">
      <Shaded d="M-8-12h34v24h-34z" fill={amber} rim={4} />
      <Shaded d="M22-19h30v38H22z" fill="#8a5a36" rim={6} />
      <Shaded d="M48-31h26v62H48z" fill={amber} rim={7} />
      <path d={oval(74, 0, 18, 34)} fill="#e08b25" />
      <path d={oval(75, 0, 14, 29)} fill="#fff" />
      <path d={oval(78, 0, 9.5, 20)} fill={ink} />
      <circle cx="75" cy="-8" r="5" fill="#fff" />
    </g>
  ),
} satisfies Costume;
