import { signal } from '@preact/signals';

const query =
  typeof matchMedia === 'undefined' ? undefined : matchMedia('(min-width: 550px) and (min-height: 550px)');

/** Whether the window has a tablet's size. Only for what a style sheet can't decide. */
export const isTabletLayout = signal(query?.matches ?? false);
query?.addEventListener('change', () => {
  isTabletLayout.value = query.matches;
});
