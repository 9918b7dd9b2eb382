import { Light, Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const night = '#3f2a80';

export default {
  shoes: '#fff',
  sleeves: night,
  beads: '#5fb6ea',
  pose: { eyes: 'hidden', left: { hand: [2, 92], elbow: [10, 130] } },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={night} rim={9} />
      <path d="M78 158h44l-14 30H92z" fill="#fff" />
      <Shaded d="M78 156l16 14-12 12-20-22zM122 156l-16 14 12 12 20-22z" fill="#5d40ad" rim={3} />
    </>
  ),
  front: () => (
    <>
      <path
        d="M4 106q96 10 192 0 10-1 8 8-8 40-46 40-34 0-48-28-10-6-20 0-14 28-48 28Q4 154-4 114q-2-9 8-8z"
        fill={ink}
      />
      <path
        d="M16 116h20l-12 22q-8-8-8-22zM46 117h10l-20 34-7-5zM124 117h20l-16 24q-8-8-9-16zM154 117h10l-22 32-7-4z"
        fill="#8f78d6"
      />
    </>
  ),
  held: () => (
    <g transform="translate(-4 -12) rotate(-10)">
      <Line d="M0 18V-14" color="#e9b878" width={9} />
      <Shaded d="M-21-70a21 21 0 0 1 42 0v46q0 8-8 8h-26q-8 0-8-8z" fill="#5fd0f0" rim={6} />
      <path d="M6-91q15 4 15 21v8q-12 4-15-6-8-8 0-23z" fill="#fff" opacity="0" />
      <Light d="M-8-70v30M7-70v30" width={6} opacity={0.6} />
    </g>
  ),
} satisfies Costume;
