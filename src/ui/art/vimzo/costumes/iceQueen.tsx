import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const ice = '#8fdcf7';
const snow = '#f3fbff';

export default {
  shoes: '#dff3fd',
  sleeves: '#5fb6ea',
  beads: ice,
  beadsAt: { middle: [100, 14] },
  back: () => (
    <Shaded
      d="M44 118C20 136 6 164 4 184c0 6 4 9 9 7 58 7 116 7 174 0 5 2 9-1 9-7-2-20-16-48-40-66z"
      fill="#4a8fd6"
      rim={8}
    />
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#5fb6ea" rim={9} />
      <Shaded d="M32 145q68 22 136 0 6 0 6 7t-6 9q-68 22-136 0-6-2-6-9t6-7z" fill={snow} rim={4} />
      <path d="M100 158l8 9-8 11-8-11z" fill={ice} stroke={ice} stroke-width="3" stroke-linejoin="round" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M60 102L56 70q0-5 4-2l18 20zM140 102l4-32q0-5-4-2l-18 20z" fill="#5fb6ea" />
      <Shaded d="M72 102L66 54q0-6 5-3l20 24zM128 102l6-48q0-6-5-3l-20 24z" fill={ice} rim={6} />
      <Shaded d="M78 104L96 28q4-8 8 0l18 76z" fill="#c5effc" rim={8} />
      <Shaded d="M54 96q46 12 92 0 6 0 6 6t-6 8q-46 12-92 0-6-2-6-8t6-6z" fill={snow} rim={4} />
      <Light d="M92 76l6-28" />
    </>
  ),
  held: () => (
    <>
      <path d="M2 32L-4-62" stroke="#5fb6ea" stroke-width="6" stroke-linecap="round" />
      <g transform="translate(-5 -80)" stroke={ice} stroke-width="5.5" stroke-linecap="round">
        <path d="M0-20V20M-17.3-10l34.6 20M17.3-10l-34.6 20" />
        <path d="M-5-17l5 5 5-5M-5 17l5-5 5 5" fill="none" stroke-width="4" />
        <circle r="6" fill={snow} stroke="none" />
      </g>
    </>
  ),
} satisfies Costume;
