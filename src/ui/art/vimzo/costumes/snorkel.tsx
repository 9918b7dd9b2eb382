import { Light, Shaded } from '../../Shaded';
import { ink } from '../body';
import type { Costume } from './costume';
import { box, Line, oval } from './shapes';

const gold = '#ffd34f';
const purple = '#5d40ad';

export default {
  shoes: null,
  beads: gold,
  pose: {
    mouth: 'hidden',
    look: [0, -4],
    left: { hand: [14, 136], elbow: [18, 146] },
    right: { hand: [186, 136], elbow: [182, 146] },
  },
  back: () => (
    <Shaded
      d="M70 186c-24-4-44 2-52 16 20 8 44 6 60-4zM130 186c24-4 44 2 52 16-20 8-44 6-60-4z"
      fill="#2fc0b8"
      rim={4}
    />
  ),
  coat: () => (
    <>
      <Shaded
        d="M14 160q86 26 172 0 14 2 12 18-4 14-18 16-80 20-160 0-14-2-18-16-2-16 12-18z"
        fill="#ff6a5e"
        rim={8}
      />
      <path d="M50 169l26 4-4 28-28-5zM150 169l-26 4 4 28 28-5z" fill="#fff" />
    </>
  ),
  hat: () => <path d={box(44, 102, 112, 48, 22)} fill="#ffdf9a" />,
  front: () => (
    <>
      <Line d="M110 158c30 10 66 4 70-30V14" color="#ff5f8a" width={14} />
      <Line d="M180 28V6" color={purple} width={15} />
      <Line d="M27 116l18 2M156 118l18-2" color="#2b6fa8" width={9} />
      <rect x="44" y="102" width="112" height="48" rx="22" fill="none" stroke="#2f9fe0" stroke-width="9" />
      <Light d="M58 122q2-8 10-9" opacity={0.9} />
      <path d={oval(104, 157, 12, 6)} fill={purple} />
      <g transform="translate(180 -8) rotate(-20)">
        <Shaded d="M-20 0C-10-16 14-14 22 0 14 14-10 16-20 0z" fill={gold} rim={4} />
        <path d="M-16 0l-16-11v22z" fill="#ffb020" />
        <circle cx="12" cy="-3" r="3" fill={ink} />
      </g>
    </>
  ),
} satisfies Costume;
