import { Light, Shaded } from '../../Shaded';
import { skin } from '../body';
import type { Costume } from './costume';
import { box, Line } from './shapes';

const rubber = '#d8ec4e';

export default {
  skin: [rubber, '#a9c22c'],
  shoes: '#3a3f5c',
  beads: rubber,
  pose: { mouth: 'hum', left: { hand: [6, 116], elbow: [12, 142] } },
  fit: 0.95,
  coat: () => (
    <>
      <Line d="M100 160v28" color="#8aa31e" width={5} />
      <Shaded d="M132 164l15 20h-30z" fill="#ff9d3c" rim={2} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d={box(36, 100, 128, 60, 28)} fill="#5a6488" />
      <path d={box(45, 108, 110, 45, 21)} fill={skin[0]} />
    </>
  ),
  front: () => (
    <>
      <Light d="M56 128q1-12 12-13" width={6} opacity={0.9} />
      <Light d="M144 146l4-6" opacity={0.7} />
    </>
  ),
  held: () => (
    <g transform="translate(16 4) scale(1.3)">
      <Line d="M2 20L-8-36M-4 20L-22-32" color="#8d84bd" width={6} />
      <g transform="translate(-14 -40)">
        <Shaded d="M-10-40h26l-2 40c0 14-6 20-16 24l-20 8c-12 2-16-14-6-20l16-10z" fill="#fff" />
        <Line d="M-9-30h23M-9-20h22" color="#ff5f6d" width={5} />
        <Line d="M-28-14q-8-8 0-16t0-16M30-20q8-8 0-16t0-16" color="#7fae2a" width={5} />
      </g>
    </g>
  ),
} satisfies Costume;
