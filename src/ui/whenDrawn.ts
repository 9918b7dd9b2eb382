/** Calls `use` now and after each change of what `place` holds, until it has found what it needs. Gives what stops it. */
export function whenDrawn(place: HTMLElement, use: () => boolean): () => void {
  const watch = new MutationObserver(() => use() && watch.disconnect());
  if (!use()) watch.observe(place, { childList: true, subtree: true });
  return () => watch.disconnect();
}
