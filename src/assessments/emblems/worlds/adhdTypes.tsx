import { blue, green, red } from '../../../ui/art/games/palette';
import { Light, Shaded } from '../../../ui/art/Shaded';

const balloon = (x: number, y: number, color: string) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M0 26l-7 11H7z" fill={color} stroke={color} stroke-width="3" stroke-linejoin="round" />
    <Shaded d="M0-30c16 0 25 12 25 27S12 30 0 30-25 12-25-3-16-30 0-30z" fill={color} />
    <Light d="M-14-6q1-9 8-13" width={5} opacity={0.7} />
  </g>
);

export default () => (
  <>
    <path
      d="M66 138q10 22 32 50M100 134v54M134 138q-10 22-32 50"
      fill="none"
      stroke="#7a73a8"
      stroke-width="4"
      stroke-linecap="round"
    />
    {balloon(63, 116, blue)}
    {balloon(137, 116, green)}
    {balloon(100, 102, red)}
  </>
);
