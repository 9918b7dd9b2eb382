import { useRef, useState } from 'preact/hooks';
import { lazyPart } from '../../ui/lazyPart';
import { isStarry, waterAhead } from '../art/palettes';
import type { EndCardProps } from '../islands/EndCard';
import type { Land } from '../model/places';
import css from './Path.module.css';
import { useZone } from './PathWindow';

/** Few open home where the path ends. */
const EndCard = lazyPart(() => import('../islands/EndCard'));

/** The water after the last land in sight, with a card that says how the path goes on. */
export function PathEnd({ after, ...card }: EndCardProps & { after: Land }) {
  const end = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  useZone('near', end, ({ isIntersecting }) => isIntersecting && setNear(true));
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
