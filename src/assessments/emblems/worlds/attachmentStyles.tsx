import { orange, plum } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

const penguin = (x: number, size: number) => (
  <g transform={`translate(${x} 180) scale(${size})`}>
    <path d="M-22-2h14M8-2h14" stroke={orange} stroke-width="9" stroke-linecap="round" />
    <path
      d="M-28-48q-16 14-12 30M28-48q16 14 12 30"
      fill="none"
      stroke="#43357f"
      stroke-width="11"
      stroke-linecap="round"
    />
    <Shaded d="M0-92c22 0 30 16 31 36l2 28C34-10 22-2 0-2s-34-8-33-26l2-28c1-20 9-36 31-36z" fill="#43357f" />
    <path d="M0-56c8-14 24-10 23 6l1 22C24-14 14-9 0-9s-24-5-24-19l1-22c-1-16 15-20 23-6z" fill="#fff" />
    <circle cx="-11" cy="-54" r="4.500" fill={plum} />
    <circle cx="11" cy="-54" r="4.500" fill={plum} />
    <path d="M-7-46H7l-7 9z" fill={orange} stroke={orange} stroke-width="4" stroke-linejoin="round" />
  </g>
);

export default () => (
  <>
    {penguin(78, 1)}
    {penguin(130, 0.7)}
  </>
);
