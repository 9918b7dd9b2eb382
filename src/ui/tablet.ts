import { type ReadonlySignal, signal } from '@preact/signals';
import { tabletSize } from './tabletSize';

/** Only for what a style sheet can't decide. */
function follow(media: string): ReadonlySignal<boolean> {
  const query = typeof matchMedia === 'undefined' ? undefined : matchMedia(media);
  const matches = signal(query?.matches ?? false);
  query?.addEventListener('change', () => {
    matches.value = query.matches;
  });
  return matches;
}

/** Whether the window has a tablet's size. */
export const isTabletLayout = follow(tabletSize);

/** Whether the window is that of a phone held sideways. */
export const isSidewaysLayout = follow('(orientation: landscape) and (max-height: 549px)');
