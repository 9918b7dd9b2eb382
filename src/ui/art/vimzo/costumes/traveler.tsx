import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const cloth = '#7f8fe4';
const wood = '#8a5a36';
const weave = '#cf9a4c';
const red = '#e8484a';

export default {
  shoes: wood,
  sleeves: cloth,
  beads: '#ff8fb4',
  beadsAt: { left: null, middle: [100, 16], right: null },
  pose: { right: { hand: [184, 140], elbow: [178, 152] } },
  back: () => <Line d="M140 176L206 70" color={wood} width={7} />,
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <path d="M78 158h44l-22 24z" fill="#fff" />
      <Line d="M46 172q54 12 108 0" color="#e5839f" width={7} />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M-10 100L90 28q10-7 20 0l100 72q4 6-4 9-106 22-212 0-8-3-4-9z" fill="#f0c67a" rim={10} />
      <Line d="M100 30L44 108M100 30L156 108M100 30v82" color={weave} />
      <Line d="M30 88q70 12 140 0M62 64q38 7 76 0" color={weave} width={3.5} />
    </>
  ),
  front: () => (
    <g transform="translate(196 82)">
      <Shaded d="M-26 12c-4-22 12-32 26-32s30 10 26 32c-4 16-48 16-52 0z" fill={red} rim={6} />
      <Shaded d="M-2-16c-14-4-16-16-8-18 8 0 10 8 12 14 2-6 6-14 14-14 8 4 2 16-10 18z" fill={red} rim={3} />
      <circle cx="-10" cy="2" r="4" fill="#fff" />
      <circle cx="8" cy="-4" r="4" fill="#fff" />
      <circle cx="2" cy="12" r="4" fill="#fff" />
    </g>
  ),
  held: () => <Line d="M0 36V-46" color={wood} width={8} />,
} satisfies Costume;
