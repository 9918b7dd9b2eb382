import type { Shell } from './kinds';

/** The kinds that are there most often: several of them when they are level. */
export function mostFrequent(items: readonly Shell[]): Shell[] {
  const counts = new Map<Shell, number>();
  for (const shell of items) counts.set(shell, (counts.get(shell) ?? 0) + 1);
  const most = Math.max(...counts.values());
  return [...counts.keys()].filter(shell => counts.get(shell) === most);
}

/** One for each kind in the order in which they first lie there, and `undefined` for "equal". */
export const answersFor = (items: readonly Shell[]): (Shell | undefined)[] => [...new Set(items), undefined];

export function isRightAnswer(items: readonly Shell[], answer: Shell | undefined): boolean {
  const most = mostFrequent(items);
  return most.length > 1 ? answer === undefined : answer === most[0];
}
