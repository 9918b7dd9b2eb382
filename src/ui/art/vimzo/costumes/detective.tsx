import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const tweed = '#a8714a';
const dark = '#7d4e30';

export default {
  shoes: '#5c3a26',
  sleeves: tweed,
  beadsAt: { middle: [100, 38] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={tweed} rim={9} />
      <path
        d="M50 172q50 10 100 0M76 158l4 26M124 158l-4 26"
        stroke={dark}
        stroke-width="3"
        fill="none"
        opacity=".55"
      />
      <Shaded
        d="M100 164L70 152q-8-2-6 6l6 12q3 5 8 2zM100 164l30-12q8-2 6 6l-6 12q-3 5-8 2z"
        fill="#c98f62"
        rim={3}
      />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M56 104C56 68 74 50 100 50s44 18 44 54z" fill={tweed} rim={8} />
      <path
        d="M100 52v44M78 58q-7 16-7 38M122 58q7 16 7 38M62 78q38-8 76 0"
        stroke={dark}
        stroke-width="3"
        fill="none"
        opacity=".5"
      />
      <Shaded
        d="M100 92c26 0 44 4 52 14 5 7-2 12-9 9-27-8-59-8-86 0-7 3-14-2-9-9 8-10 26-14 52-14z"
        fill="#c98f62"
      />
      <Light d="M72 80q3-11 10-16" />
    </>
  ),
  held: () => (
    <>
      <path d="M0 18V-22" stroke={dark} stroke-width="9" stroke-linecap="round" />
      <circle cy="-48" r="22" fill="#d8f1fb" opacity=".85" />
      <circle cy="-48" r="23" fill="none" stroke="#6d4fc4" stroke-width="7" />
      <path d="M-11-50q1-9 10-11" stroke="#fff" stroke-width="4.5" stroke-linecap="round" fill="none" />
    </>
  ),
} satisfies Costume;
