import css from './Icon.module.css';
import { type IconName, iconPaths, isSolid } from './paths';

export type { IconName } from './paths';

/* What points along the reading direction turns round where that runs from right to left. */
const turning = new Set<IconName>(['back', 'next', 'leave', 'continue', 'skip']);

interface Props {
  name: IconName;
  class?: string;
}

/** One em large, in the colour of the text around it. The button or text beside it carries the name. */
export function Icon({ name, class: extra = '' }: Props) {
  return (
    <svg
      viewBox="0 0 24 24"
      class={`${css.icon} ${turning.has(name) ? css.turning : ''} ${extra}`}
      fill={isSolid(name) ? 'currentColor' : 'none'}
      aria-hidden="true"
    >
      <path d={iconPaths[name]} />
    </svg>
  );
}
