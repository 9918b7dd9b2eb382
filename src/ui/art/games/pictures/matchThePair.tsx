import { cream, orange, violet } from '../palette';
import { Tile } from '../shapes';

const star = 'M0-11L3.4-4 11-3 5.5 2.3 6.8 10 0 6.3-6.8 10-5.5 2.3-11-3-3.4-4z';

const card = (x: number, y: number, turn: number) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Tile x={-20} y={-28} width={40} height={56} fill={cream} r={9} />
    <path d={star} fill={orange} stroke={orange} stroke-width="4" stroke-linejoin="round" />
    <path d="M-12-20h4M8 18h4" stroke={violet} stroke-width="4" stroke-linecap="round" />
  </g>
);

export default () => (
  <>
    {card(34, 49, -12)}
    {card(66, 52, 11)}
  </>
);
