import { Shaded } from '../../Shaded';
import { ink } from '../body';
import { type Costume, coatShape } from './costume';
import { Line } from './shapes';

const gold = '#ffd34f';
const sea = '#1f8fbd';
const purple = '#5d40ad';

export default {
  shoes: '#166a94',
  sleeves: sea,
  beads: gold,
  beadsAt: { middle: [100, 6] },
  back: () => (
    <Shaded
      d="M44 118C20 136 6 164 4 184c0 6 4 9 9 7 58 7 116 7 174 0 5 2 9-1 9-7-2-20-16-48-40-66z"
      fill={sea}
      rim={8}
    />
  ),
  coat: () => <Shaded d={coatShape} fill="#3fc3d6" rim={9} />,
  hat: () => (
    <>
      <Line
        d="M100 100V20M100 60L80 40V20M100 74l22-24V26M72 100C66 76 50 74 52 40M60 74L74 56M128 100c6-24 22-26 20-60M140 74l-14-18M52 58L40 46M148 58l12-12"
        color="#d9484f"
        width={15}
      />
      <Line
        d="M98 98V20M98 60L78 40V20M98 74l22-24V26M70 98C64 76 48 74 50 40M58 74L72 56M126 98c6-24 22-26 20-60M138 74l-14-18M50 58L38 46M146 58l12-12"
        color="#ff7a66"
        width={10}
      />
      <Shaded d="M50 92q50 14 100 0 6 0 6 8t-6 9q-50 14-100 0-6-2-6-9t6-8z" fill={gold} rim={4} />
    </>
  ),
  front: () => (
    <>
      <Shaded
        d="M56 156c6-10 18-8 22-2 6-6 16-6 20 0 6-6 16-6 22 0 6-6 18-6 24 4 6 12-6 18-12 18 0 12-12 16-18 12-4 8-22 8-26 0-8 4-18 0-18-12-8 0-20-8-14-20z"
        fill="#f3fbff"
      />
      <Line d="M91 155q9 8 18 0" color={ink} width={4.2} />
    </>
  ),
  held: () => (
    <g transform="translate(-6 0)">
      <Line d="M0 40V-58M-20-92v18q0 16 20 16t20-16v-18M0-58v-42" color={purple} width={9} />
      <path d="M-30-88L-20-108l10 20zM-10-96L0-116l10 20zM10-88L20-108l10 20z" fill={purple} />
    </g>
  ),
} satisfies Costume;
