import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const cloth = '#3f74d1';
const trunk = '#a8714a';
const fold = '#2f5cb0';
const wood = '#8a5a36';

export default {
  shoes: trunk,
  sleeves: cloth,
  beads: '#ffd667',
  beadsAt: { middle: [100, 30] },
  pose: { eyes: 'happy', left: { hand: [12, 150], elbow: [16, 152] } },
  fit: 0.95,
  back: () => <Shaded d="M150 100c24 4 36 18 58 12-4 16-10 18-6 34-24 6-44-4-60-16z" fill={fold} />,
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <Shaded d="M30 146q70 24 140 0 8 8 0 20-70 24-140 0-8-10 0-20z" fill="#5a90ea" rim={6} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M50 108C46 66 70 42 100 42s54 24 50 66q-50-12-100 0z" fill={cloth} rim={8} />
      <Line d="M56 84q40-34 88-18M54 98q46-32 94-14" color={fold} width={5} />
      <Light d="M68 70q6-10 16-14" />
    </>
  ),
  held: () => (
    <g transform="translate(0 10) scale(.9)">
      <Line d="M0 46Q10-70-2-140" color={trunk} width={11} />
      <Line d="M-3 20l9 2M0-10l9 2M0-40l10 1M-1-70l10 0M-2-100l9 0" color="#7d4e30" width={3.5} />
      <g transform="translate(0 -36)">
        {[
          'M-2-104C-30-128-56-110-60-82-44-98-24-102-2-104z',
          'M-2-104C26-128 56-110 62-82 44-98 20-102-2-104z',
          'M-2-104C-24-100-42-80-38-56-24-80-14-92-2-104z',
          'M-2-104C20-100 38-80 36-56 22-80 10-92-2-104z',
          'M-2-104C-14-130-4-146 14-148 8-130 4-118-2-104z',
        ].map(d => (
          <Shaded d={d} fill="#3fb56b" rim={4} />
        ))}
        <circle cx="-6" cy="-97" r="6" fill={wood} />
        <circle cx="6" cy="-95" r="6" fill={wood} />
      </g>
    </g>
  ),
} satisfies Costume;
