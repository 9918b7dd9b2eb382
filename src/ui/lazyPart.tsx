import { signal } from '@preact/signals';
import type { ComponentType, VNode } from 'preact';

export interface LazyPart<Props> {
  (props: Props): VNode | null;
  /** What is there before it is drawn shows at once. */
  fetch(): Promise<void>;
}

/** A part of a page, fetched when it is first shown. Until then, and where it can't be had, its place stays empty. */
export function lazyPart<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LazyPart<Props> {
  const loaded = signal<ComponentType<Props> | null>(null);
  let fetching: Promise<void> | undefined;

  const fetch = () => {
    fetching ??= load().then(
      module => {
        loaded.value = module.default;
      },
      error => {
        fetching = undefined;
        throw error;
      },
    );
    return fetching;
  };

  function LazyPart(props: Props) {
    const Part = loaded.value;
    if (Part) return <Part {...props} />;
    fetch().catch(() => {});
    return null;
  }
  return Object.assign(LazyPart, { fetch });
}
