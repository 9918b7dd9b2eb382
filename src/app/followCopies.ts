import { computed, effect } from '@preact/signals';
import type { Scope } from '../base/scope';
import { keptCopy } from '../copies/kept';
import { openedLink } from '../gateway/link';

/** Whoever has neither asked for a copy nor opened a link to one fetches nothing for it. */
export function followCopies(scope: Scope): void {
  const link = openedLink().peek();
  if (link) void import('./links/answerLink').then(({ answerLink }) => answerLink(link));
  const hasCopy = computed(() => keptCopy().value !== undefined);
  scope.add(
    effect(() => {
      if (!hasCopy.value) return undefined;
      const sharing = scope.child();
      void sharing.hold(import('../copies/exchange')).then(copies => copies.followProgress(sharing));
      return () => sharing.close();
    }),
  );
}
