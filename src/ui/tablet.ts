import { type ReadonlySignal, signal } from '@preact/signals';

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
export const isTabletLayout = follow('(min-width: 550px) and (min-height: 550px)');

/** Whether the window is that of a phone held sideways. */
export const isSidewaysLayout = follow('(orientation: landscape) and (max-height: 549px)');
