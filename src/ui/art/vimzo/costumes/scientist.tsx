import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { box, Line, oval } from './shapes';

const cloth = '#f4f1fb';
const soup = '#45c96a';
const foam = '#b6f0a0';
const strap = '#4a3a80';

export default {
  shoes: '#5d40ad',
  sleeves: cloth,
  pose: { mouth: 'oh', look: [-3, 0], left: { hand: [4, 136], elbow: [14, 150] } },
  fit: 0.92,
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <path d="M82 158l18 22 18-22q-18 2-36 0z" fill="#5d40ad" />
      <Line d="M124 172h16" color="#cfc6ea" width={4} />
    </>
  ),
  hat: () => (
    <>
      <Line d="M30 98q70 14 140 0" color={strap} width={10} />
      {[78, 122].map(x => (
        <>
          <Shaded d={oval(x, 100, 21)} fill="#6d5aa8" rim={4} />
          <circle cx={x} cy="100" r="13.5" fill="#8fe3dc" />
          <Light d={`M${x - 6} 101q0-7 7-8`} width={4} opacity={0.9} />
        </>
      ))}
    </>
  ),
  held: () => (
    <g transform="translate(2 -4) rotate(-4)">
      <Line d="M6-30L34-104" color="#b9b2cf" width={6.5} />
      <Shaded d="M-12-78h24v34L40 8c7 14 0 24-14 24h-52c-14 0-21-10-14-24l28-52z" fill="#e2f8f6" />
      <path d="M-25-14h50L37 9c5 11 0 18-11 18h-52c-11 0-16-7-11-18z" fill={soup} />
      <Shaded d={box(-18, -84, 36, 12, 6)} fill="#a9d3e0" rim={3} />
      <path d={`${oval(-12, 2, 6)}${oval(6, 14, 4.5)}${oval(16, -2, 3.5)}`} fill={foam} />
      <Shaded d={oval(-8, -98, 12)} fill={soup} rim={4} />
      <Shaded d={oval(10, -124, 9)} fill={soup} rim={3} />
      <Shaded d={oval(-16, -136, 6)} fill={soup} rim={2} />
    </g>
  ),
} satisfies Costume;
