import { useState } from 'preact/hooks';
import { skyOf } from '../art/palettes';
import type { SegmentType } from '../model/bundle';
import css from './Sky.module.css';

/** The sky of the island in view, into which the far land fades. The next island's sky comes in over the last one's. */
export function Sky({ island }: { island: SegmentType }) {
  const [skies, setSkies] = useState([island]);
  if (skies.at(-1) !== island) setSkies([skies.at(-1)!, island]);
  return (
    <>
      {skies.map(each => {
        const { colour, sun } = skyOf(each);
        return (
          <div
            key={each}
            class={css.sky}
            style={{ '--air': colour, '--light': sun?.colour, ...(sun && sunPlace(sun.hour)) }}
            data-dark={!sun || undefined}
            aria-hidden="true"
          />
        );
      })}
    </>
  );
}

/** Low at dawn and at dusk, and high at noon. */
const sunPlace = (hour: number) => ({
  '--way': `${8 + 84 * hour}%`,
  '--depth': 10 + 46 * (2 * hour - 1) ** 2,
});
