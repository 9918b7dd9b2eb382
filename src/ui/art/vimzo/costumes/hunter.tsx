import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const felt = '#4c9a5f';
const leather = '#9a5b34';

export default {
  shoes: '#7a4526',
  sleeves: felt,
  beadsAt: { middle: [106, 38] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={felt} rim={9} />
      <path d="M47 169q53 11 106 0" stroke={leather} stroke-width="7" fill="none" />
      <rect x="91" y="167.5" width="18" height="14" rx="4" fill="#ffd667" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M62 100C64 74 82 48 108 50c20 2 30 24 30 50z" fill={felt} rim={8} />
      <Shaded d="M126 94C120 64 134 40 160 30c4 26-6 52-26 66z" fill="#ff7a66" rim={5} />
      <path
        d="M130 92q4-30 22-48"
        stroke="#fff6e6"
        stroke-width="3"
        fill="none"
        stroke-linecap="round"
        opacity=".7"
      />
      <Shaded d="M40 98c-2-8 5-12 12-8 30 12 66 12 96 0 7-4 14 0 12 8-6 18-114 18-120 0z" fill="#3c8250" />
      <Light d="M78 78q5-11 14-16" />
    </>
  ),
  held: () => (
    <>
      <path d="M-6-62L-6 40" stroke="#d9c7a3" stroke-width="2.2" />
      <path
        d="M-6-62C22-40 22 18-6 40"
        stroke={leather}
        stroke-width="6.5"
        fill="none"
        stroke-linecap="round"
      />
    </>
  ),
} satisfies Costume;
