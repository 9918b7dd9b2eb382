import { Shaded } from '../../Shaded';
import { ink } from '../body';
import type { Costume } from './costume';
import { heart, Line, oval } from './shapes';

const red = '#ff5f6d';
const teal = '#2fb7a8';

export default {
  skin: ['#e3bd8c', '#c08f5c'],
  beads: [red, teal, red],
  beadsAt: { left: [14, 38], middle: [100, 12], right: [186, 38] },
  pose: { eyes: 'hidden', mouth: 'hidden', look: [0, -2] },
  back: () => <Line d="M14 38L34 86M100 12V70M186 38L166 86" color="#a9a2c8" width={6} />,
  coat: () => (
    <>
      <Shaded d={heart} fill={red} rim={4} transform="translate(100 177) scale(.78)" />
      <Line d="M78 166l-6-3M122 166l6-3" color="#fff" width={3.5} />
    </>
  ),
  hat: () => <Line d="M100 72v44M94 80h12M94 92h12M94 104h12" color="#a8743f" />,
  front: () => (
    <>
      <Shaded d={oval(72, 130, 19)} fill="#5d40ad" rim={4} />
      <Shaded d={oval(127, 130, 15)} fill={teal} rim={3} />
      <Line d="M66 124h.1M78 124h.1M66 136h.1M78 136h.1" color="#efeafb" width={6} />
      <Line d="M122 125h.1M132 125h.1M122 135h.1M132 135h.1" color="#e6fffb" width={5.2} />
      <Line d="M82 146q18 14 36 0M90 147l-2 8M100 150v8M110 147l2 8" color={ink} width={3.6} />
    </>
  ),
  held: () => (
    <>
      <Line d="M-2 30V-62" color="#8d84bd" width={7} />
      <ellipse cx="-2" cy="-70" rx="6" ry="12" fill="none" stroke="#8d84bd" stroke-width="6" />
      <Line d="M-2-72c-30 0-20 40-30 54s10 20 4 40" color={red} />
    </>
  ),
} satisfies Costume;
