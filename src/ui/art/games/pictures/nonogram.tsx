import { cream, red } from '../palette';
import { Tile } from '../shapes';

const heart = ['.#.#.', '#####', '#####', '.###.', '..#..'];

export default () => (
  <>
    <Tile x={11} y={11} width={78} height={80} fill={cream} r={15} lip={4} />
    {heart.flatMap((row, y) =>
      [...row].map((cell, x) => (
        <rect
          x={17 + x * 13.5}
          y={17 + y * 13.5}
          width="12"
          height="12"
          rx="3"
          fill={cell === '#' ? red : '#dfe9d2'}
        />
      )),
    )}
  </>
);
