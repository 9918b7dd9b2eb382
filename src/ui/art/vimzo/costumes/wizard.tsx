import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const velvet = '#4d63c9';
const gold = '#ffd667';
const star = 'M0-9l2.7 5.8 6.3.8-4.6 4.4 1.2 6.3L0 4.3l-5.6 3 1.2-6.3L-9-3.4l6.3-.8z';

function Star({ x, y, size = 1 }: { x: number; y: number; size?: number }) {
  return (
    <path
      d={star}
      transform={`translate(${x} ${y}) scale(${size})`}
      fill={gold}
      stroke={gold}
      stroke-width="3"
      stroke-linejoin="round"
    />
  );
}

export default {
  shoes: '#34449a',
  sleeves: velvet,
  beadsAt: { middle: [138, 14] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={velvet} rim={9} />
      <Star x={100} y={172} size={0.9} />
      <Star x={68} y={168} size={0.5} />
      <Star x={134} y={168} size={0.5} />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M60 102C70 70 78 36 104 18c12-8 26-10 36-4-12 4-16 12-14 24 2 20 10 42 14 64z"
        fill={velvet}
        rim={9}
      />
      <path d="M63 92q38 10 75 0l3 12q-40 10-82 0z" fill={gold} />
      <Shaded d="M44 98q56 18 112 0c10-2 14 8 6 13-34 16-90 16-124 0-8-5-4-15 6-13z" fill={velvet} />
      <Star x={98} y={66} />
      <Star x={116} y={44} size={0.55} />
      <Light d="M80 72q5-16 12-27" />
    </>
  ),
  held: () => (
    <>
      <path d="M2 30L-4-52" stroke="#9a5b34" stroke-width="6.5" stroke-linecap="round" />
      <Star x={-5} y={-66} size={1.9} />
    </>
  ),
} satisfies Costume;
