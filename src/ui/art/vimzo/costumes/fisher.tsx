import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const oilskin = '#2f9fb3';

export default {
  shoes: '#24778c',
  sleeves: oilskin,
  beads: '#ff7a66',
  beadsAt: { middle: [100, 40] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={oilskin} rim={9} />
      <circle cx="100" cy="169" r="3.4" fill="#fff6e6" />
      <circle cx="100" cy="180" r="3.4" fill="#fff6e6" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M62 104C62 68 74 52 100 52s38 16 38 52z" fill={oilskin} rim={8} />
      <path d="M62 96q38-10 76 0v8H62z" fill="#fff6e6" />
      <Shaded
        d="M100 96c30 0 52 3 62 14 5 6-1 11-8 8-32-11-76-11-108 0-7 3-13-2-8-8 10-11 32-14 62-14z"
        fill={oilskin}
      />
      <Light d="M76 82q3-12 11-17" />
    </>
  ),
  held: () => (
    <>
      <path d="M4 22L-10-104" stroke="#9a5b34" stroke-width="5.5" stroke-linecap="round" />
      <path d="M-10-104q-14 10-15 62" stroke="#b9b2cf" stroke-width="2.2" fill="none" />
      <Shaded d="M-25-44a9 9 0 1 1 0 18 9 9 0 0 1 0-18z" fill="#ff6a5e" rim={3} />
      <path d="M-34-35a9 9 0 0 1 18 0z" fill="#fff6e6" />
    </>
  ),
} satisfies Costume;
