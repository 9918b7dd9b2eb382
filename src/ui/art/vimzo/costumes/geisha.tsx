import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';
import { Flower, Line } from './shapes';

const gold = '#ffd34f';
const silk = '#e5537f';
const wood = '#8a5a36';

export default {
  shoes: '#3a2a5c',
  sleeves: silk,
  beads: gold,
  beadsAt: { middle: [100, 22] },
  pose: { right: { hand: [168, 168], elbow: [184, 156] } },
  back: () => (
    <>
      <Line d="M150 170L132 40" color={wood} width={7} />
      <g transform="translate(122 66) rotate(8) scale(.93)">
        <Line d="M0-84v-14" color={wood} width={8} />
        <Shaded
          d="M0 -84Q24 -75 50 -73Q66 -55 87 -42Q90 -20 100 0Q90 20 87 42Q66 55 50 73Q24 75 0 84Q-24 75 -50 73Q-66 55 -87 42Q-90 20 -100 0Q-90 -20 -87 -42Q-66 -55 -50 -73Q-24 -75 0 -84z"
          fill="#ff8fb4"
          rim={9}
        />
        <ellipse rx="66" ry="55" fill="none" stroke="#fff" stroke-width="12" />
        {[0, 30, 60, 90, 120, 150].map(turn => (
          <g transform={`scale(1 .84) rotate(${turn})`}>
            <Line d="M-98 0H98" color="#d9527e" width={3.5} />
          </g>
        ))}
      </g>
    </>
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill={silk} rim={9} />
      <path d="M76 158h48l-24 18z" fill="#fff" />
      <Shaded d="M46 168q54 14 108 0l-6 14q-48 10-96 0z" fill={gold} rim={3} />
    </>
  ),
  hat: () => (
    <>
      <Shaded
        d="M50 108C34 92 40 66 62 66 60 40 140 40 138 66c22 0 28 26 12 42-16-16-84-16-100 0z"
        fill="#33265c"
        rim={7}
      />
      <Light d="M66 80q4-12 14-16" opacity={0.35} />
      <g transform="translate(134 74) scale(.62)">
        <Flower color="#ff5f8a" />
      </g>
      <g transform="translate(152 88) scale(.42)">
        <Flower color="#fff" />
      </g>
      <Line d="M150 98v16M158 96v12" color={gold} />
    </>
  ),
  held: () => (
    <g transform="translate(4 -6) rotate(-16) scale(.86)">
      <Shaded d="M0 8L-44-32Q-30-62 0-62T44-32z" fill="#fff" rim={6} />
      <Line d="M0 4L-30-38M0 4L-11-50M0 4L11-50M0 4L30-38" color="#e5839f" width={3.5} />
      <Line d="M-38-36Q-26-56 0-56T38-36" color="#e8484a" width={7} />
    </g>
  ),
} satisfies Costume;
