import { useRef, useState } from 'preact/hooks';
import { lazyPart } from '../../ui/lazyPart';
import { useZone } from '../../ui/zone';
import { isStarry, waterAhead } from '../art/palettes';
import type { EndCardProps } from '../islands/EndCard';
import type { Land } from '../model/places';
import { roadmap } from '../model/roadmap';
import css from './Path.module.css';
import { usePathWindow } from './PathWindow';

/** Few open home where the path ends. */
const EndCard = lazyPart(() => import('../islands/EndCard'));

/** The water after the last land in sight, with a card that says how the path goes on. */
export function PathEnd({ after, ...card }: EndCardProps & { after: Land }) {
  const end = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  const view = usePathWindow();
  useZone(view.zones.near, end, ({ isIntersecting }) => isIntersecting && setNear(true));
  // Its water is under the next land's sky already.
  useZone(view.zones.middle, end, ({ isIntersecting }) => {
    if (isIntersecting) view.land.value = roadmap.landAhead.peek() ?? after;
  });
  return (
    <div
      ref={end}
      class={css.ahead}
      style={{ '--water': waterAhead(after) }}
      data-starry={isStarry(after) || undefined}
    >
      {isNear && <EndCard {...card} />}
    </div>
  );
}
