import { blue, green, orange, plum } from '../palette';
import { shade, Tile } from '../shapes';

export default () => (
  <>
    <rect x="11" y="14" width="66" height="72" rx="12" fill={plum} opacity=".6" />
    <rect x="71" y="34" width="12" height="32" rx="6" fill={orange} />
    <rect x="71" y="34" width="12" height="32" rx="6" {...shade} />
    <Tile x={17} y={20} width={17} height={36} fill={blue} r={5} lip={3} />
    <Tile x={37} y={20} width={34} height={16} fill={green} r={5} lip={3} />
    <Tile x={17} y={64} width={54} height={16} fill={blue} r={5} lip={3} />
    <Tile x={46} y={40} width={44} height={20} fill={orange} r={6} lip={3} />
    <path
      d="M74 45l5 5-5 5"
      stroke="#fff"
      stroke-width="3.5"
      fill="none"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  </>
);
