import { VimzoHead } from '../../vimzo/VimzoFace';
import { green, pink, teal, violet } from '../palette';
import { Tile } from '../shapes';

const regions = [violet, violet, teal, pink, teal, teal, pink, pink, green];

export default () => (
  <>
    {regions.map((fill, i) => (
      <Tile
        x={12 + (i % 3) * 25.5}
        y={12 + Math.floor(i / 3) * 25.5}
        width={25}
        fill={fill}
        r={6}
        lip={2.5}
      />
    ))}
    <g transform="translate(15 13) scale(.415)">
      <VimzoHead />
    </g>
  </>
);
