import { useRef } from 'preact/hooks';
import { FitText } from '../../ui/FitText';
import { islandColours, waterOf } from '../art/palettes';
import { roadmap } from '../model/roadmap';
import { LandBox } from './LandBox';
import css from './Path.module.css';
import type { PathTips } from './PathTips';
import { placeStyle } from './place';
import type { PathStop, Stretch } from './stretches';

interface Props {
  stretches: readonly Stretch[];
  tips: PathTips;
}

/** The land of the whole path, from its far end to its foot. */
export function Path({ stretches, tips }: Props) {
  const first = useRef(roadmap.currentIndex.peek()).current;
  const isFirst = (stops: readonly PathStop[]) =>
    stops.some(({ bundle }) => Math.abs(bundle.bundleGlobalIndex - first) < 4);
  return (
    <>
      {stretches.toReversed().map(stretch => (
        <section
          key={stretch.id}
          class={css.stretch}
          style={{ ...islandColours(stretch.look), '--water': waterOf(stretch.look) }}
          aria-label={stretch.name}
          data-look={stretch.look}
          data-island={stretch.id}
        >
          {stretch.boxes.toReversed().map(box => (
            <LandBox key={box.height} stretch={stretch} box={box} isFirst={isFirst(box.stops)} tips={tips} />
          ))}
          <h2
            class={`${css.placed} ${css.plaque}`}
            style={placeStyle({ x: -52, height: stretch.boxes[0]!.height - 25 })}
            dir="auto"
          >
            <FitText>{stretch.name}</FitText>
          </h2>
        </section>
      ))}
    </>
  );
}
