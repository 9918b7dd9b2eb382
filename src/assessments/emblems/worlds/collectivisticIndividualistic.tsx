import { blue, orange, plum } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

const fish = (x: number, y: number, size: number, color: string, turned = false) => (
  <g transform={`translate(${x} ${y}) scale(${turned ? -size : size} ${size})`}>
    <path d="M-18 0l-15-12v24z" fill={color} stroke={color} stroke-width="6" stroke-linejoin="round" />
    <Shaded
      d="M-22 0c8-14 20-19 32-17C22-15 28-8 30 0c-2 8-8 15-20 17-12 2-24-3-32-17z"
      fill={color}
      rim={4}
    />
    <circle cx="15" cy="-4" r="4.500" fill={plum} />
  </g>
);

export default () => (
  <>
    <path d="M0 100q25-10 50 0t50 0 50 0 50 0v100H0z" fill="#7cc8ff" opacity=".55" />
    {fish(72, 116, 0.62, blue)}
    {fish(118, 112, 0.62, blue)}
    {fish(70, 166, 0.62, blue)}
    {fish(108, 142, 1.15, orange, true)}
  </>
);
