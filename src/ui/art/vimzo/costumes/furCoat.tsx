import { Light, Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const leather = '#b0617a';
const fur = '#fff1dc';

export default {
  shoes: '#84435c',
  sleeves: leather,
  beadsAt: { middle: [100, 36] },
  coat: () => (
    <>
      <Shaded d={coatShape} fill={leather} rim={9} />
      <Shaded
        d="M34 146c8-5 14 0 16 4 5-4 13-2 15 4 6-5 14-3 17 2 5-5 13-5 18 0 5-5 13-5 18 0 3-5 11-7 17-2 2-6 10-8 15-4 2-4 8-9 16-4 7 6 4 16-4 18-1 7-10 9-15 5-3 6-12 7-16 2-4 5-12 5-15 0-4 5-12 5-16 0-4 5-12 5-16 0-3 5-11 5-15 0-4 5-13 4-16-2-5 4-14 2-15-5-8-2-11-12 0-18z"
        fill={fur}
        rim={4}
        transform="translate(0 6)"
      />
    </>
  ),
  hat: () => (
    <>
      <Shaded d="M66 84C66 60 78 48 100 48s34 12 34 36z" fill={leather} rim={7} />
      <Shaded
        d="M52 94c-4-10 6-18 14-14 3-8 14-9 18-3 5-7 17-7 22 0 5-7 17-5 19 3 9-5 20 3 16 14 7 7 1 19-9 17-4 7-14 7-18 1-5 5-14 5-18 0-5 5-14 5-18-1-4 6-14 5-17-1-10 2-17-8-9-16z"
        fill={fur}
        rim={6}
      />
      <Light d="M78 68q3-7 9-10" />
    </>
  ),
} satisfies Costume;
