import { Shaded } from '../../Shaded';
import { ink } from '../body';
import type { Costume } from './costume';
import { Line } from './shapes';

const green = '#3fb56b';

export default {
  shoes: '#a8502c',
  sleeves: '#d9743a',
  beads: '#ffd667',
  beadsAt: { right: [172, -2] },
  pose: { mouth: 'oh', look: [4, -3], right: { hand: [184, 168], elbow: [176, 150] } },
  coat: () => (
    <>
      <Shaded d="M22 150q78 26 156-2 14 0 14 12t-12 14q-80 26-158 2-12-4-12-14t12-12z" fill={green} rim={6} />
      <Shaded d="M34 176q66 22 132 0 12 0 12 10t-12 12q-66 18-132 0-12-2-12-12t12-10z" fill={green} rim={6} />
      <Line
        d="M44 166l10 3M72 171h10M102 172h10M132 169l10-2M60 191h10M94 194h10M128 191h10"
        color="#c8f06a"
        width={7}
      />
    </>
  ),
  front: () => (
    <>
      <Line d="M180 160C216 140 150 96 176 44" color="#2f9457" width={24} />
      <Line d="M178 158C212 138 147 96 173 44" color={green} width={19} />
      <Shaded d="M148 42c-4-22 14-30 28-30s32 10 26 30c-4 14-16 16-28 16s-24-4-26-16z" fill={green} rim={6} />
      <circle cx="164" cy="32" r="6.5" fill="#fff" />
      <circle cx="186" cy="32" r="6.5" fill="#fff" />
      <circle cx="163" cy="33" r="3.2" fill={ink} />
      <circle cx="184" cy="33" r="3.2" fill={ink} />
      <Line d="M150 48l-16 6m0 0l-8-3m8 3l-5 7" color="#ff5b5b" />
    </>
  ),
} satisfies Costume;
