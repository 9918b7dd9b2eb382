import { Light, Shaded } from '../../Shaded';
import type { Costume } from './costume';
import { box, Line } from './shapes';

const lime = '#b6f06a';
const bubble = '#d6ffd0';
const glass = '#7fc9cf';

export default {
  shoes: null,
  beads: lime,
  pose: { eyes: 'wide', look: [0, -4] },
  back: () => (
    <>
      <path
        d="M76 14h48v20c44 8 80 42 80 88 0 48-38 78-104 78S-4 170-4 122c0-46 36-80 80-88z"
        fill="#b9f0ea"
        opacity=".75"
      />
      <path d="M0 146q24-12 50 0t50 0 50 0 50 0c-8 36-44 52-100 52S8 182 0 146z" fill="#45c98a" />
    </>
  ),
  front: () => (
    <>
      <path
        d="M0 158q24-10 50 0t50 0 50 0 50 0c-8 28-44 40-100 40S8 186 0 158z"
        fill="#3fc486"
        opacity=".86"
      />
      <circle cx="38" cy="176" r="7" fill={bubble} opacity=".9" />
      <circle cx="156" cy="170" r="9" fill={bubble} opacity=".9" />
      <circle cx="128" cy="184" r="5" fill={bubble} opacity=".9" />
      <circle cx="70" cy="186" r="5" fill={bubble} opacity=".9" />
      <circle cx="176" cy="134" r="6" fill={lime} />
      <circle cx="168" cy="112" r="4" fill={lime} />
      <Line
        d="M76 14v20C32 42-4 76-4 122c0 48 38 78 104 78s104-30 104-78c0-46-36-80-80-88V14"
        color={glass}
        width={8}
      />
      <Light d="M13 116Q17 82 44 62" width={10} opacity={0.95} />
      <Shaded d={box(64, 6, 72, 15, 7)} fill={glass} rim={3} />
      <Shaded d="M78 8l-4-28q0-4 4-4h44q4 0 4 4l-4 28z" fill="#c98f62" rim={6} />
    </>
  ),
} satisfies Costume;
