import { type CombPlace, hexagon } from './honeycomb';
import css from './honeycomb.module.css';

/** What holds the cells of a honeycomb together: a larger hexagon under each of them, layer upon layer. */
export function CombGround({ places, layers }: { places: readonly CombPlace[]; layers: readonly Layer[] }) {
  return (
    <svg viewBox="0 0 100 100" class={css.ground} aria-hidden="true">
      {layers.map(([colour, scale, lower]) => (
        <g key={colour} fill={colour} stroke={colour}>
          {places.map(({ x, y }) => (
            <path
              d={hexagon}
              transform={`translate(${100 * x} ${(100 * y + lower).toFixed(1)}) scale(${scale})`}
            />
          ))}
        </g>
      ))}
    </svg>
  );
}

/** Its size beside a cell's, and how many hundredths of a cell it lies lower. */
type Layer = readonly [colour: string, scale: number, lower: number];
