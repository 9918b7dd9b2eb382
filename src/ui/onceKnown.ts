/**
 * Screen readers learn of what has come into sight only a moment later, and keep silent on it when it gets the focus
 * before. Gives what calls the action off, or ends what that has begun.
 */
export function onceKnown(action: () => undefined | (() => void)): () => void {
  let end: undefined | (() => void);
  const timer = setTimeout(() => {
    end = action();
  }, 100);
  return () => {
    clearTimeout(timer);
    end?.();
  };
}
