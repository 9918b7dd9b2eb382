import { Shaded } from '../../Shaded';
import { poses } from '../poses';
import { type Costume, coatShape } from './costume';
import { InCrown, Line } from './shapes';

const red = '#ff5f6d';
const purple = '#5d40ad';

export default {
  shoes: '#e8484a',
  sleeves: '#fff',
  beads: [red, '#2fb7a8', purple],
  beadsAt: { left: [22, 18], middle: [100, -12], right: [178, 18] },
  pose: { mouth: 'oh', look: [0, -8], left: poses.cheer.left, right: poses.cheer.right },
  back: () => (
    <Line
      d="M8 78Q10 50 14 40M44 2Q60-10 78-14M122-14q18 4 34 16M186 40q4 10 6 38"
      color="#cfc0f5"
      width={6}
    />
  ),
  coat: () => (
    <>
      <Shaded d={coatShape} fill="#fff" rim={9} />
      <InCrown>
        <path d="M60 166h20v34H60zM100 166h20v34h-20zM140 166h20v34h-20zM20 166h20v34H20z" fill={red} />
      </InCrown>
      <Shaded
        d="M34 150q66 22 132 0l-4 16-16-2-8 12-15-6-12 10-11-9-11 9-12-10-15 6-8-12-16 2z"
        fill={purple}
        rim={4}
      />
    </>
  ),
} satisfies Costume;
