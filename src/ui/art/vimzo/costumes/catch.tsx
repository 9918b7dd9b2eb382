import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const wool = '#e8584f';
const navy = '#3f5fa8';

export default {
  shoes: '#2f4780',
  sleeves: navy,
  beads: '#fff1dc',
  beadsAt: { middle: [100, 36] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={navy} rim={9} />
      <path d="M46 167.5q54 12 108 0" stroke="#fff1dc" stroke-width="5" fill="none" />
      <path d="M62 179q38 6 76 0" stroke="#fff1dc" stroke-width="5" fill="none" />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M60 98C60 64 74 48 100 48s40 16 40 50z" fill={wool} rim={8} />
      <Shaded d="M62 90h76a10 10 0 0 1 0 20H62a10 10 0 0 1 0-20z" fill="#fff1dc" rim={4} />
      <path
        d="M74 95v10M87 95v10M100 95v10M113 95v10M126 95v10"
        stroke="#e6c9a6"
        stroke-width="3"
        stroke-linecap="round"
      />
      <Light d="M74 78q3-12 11-17" />
    </>
  ),
  held: () => (
    <g transform="translate(0 -4)">
      <Shaded
        d="M-13-78C-28-88-24-98-12-95-6-94-1-90 0-86 1-90 6-94 12-95 24-98 28-88 13-78z"
        fill="#3b86c9"
        rim={3}
      />
      <Shaded
        d="M0-86c16 10 24 30 22 50C20-14 10 2 0 10-10 2-20-14-22-36-24-56-16-76 0-86z"
        fill="#5aa9e6"
        rim={7}
      />
      <path d="M-13-18q13 10 26 0" stroke="#3b86c9" stroke-width="3.5" fill="none" stroke-linecap="round" />
      <circle cx="-8" cy="-8" r="3.6" fill="#2b1b55" />
      <path
        d="M-8-60q4 5 8 0 4 5 8 0M-11-46q5.5 5 11 0 5.5 5 11 0"
        stroke="#3b86c9"
        stroke-width="3"
        fill="none"
        stroke-linecap="round"
      />
    </g>
  ),
} satisfies Costume;
