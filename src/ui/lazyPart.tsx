import { signal } from '@preact/signals';
import type { ComponentType } from 'preact';

/** A part of a page, fetched when it is first shown. Until then, and where it can't be had, its place stays empty. */
export function lazyPart<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const loaded = signal<ComponentType<Props> | null>(null);
  let loading = false;

  return function LazyPart(props) {
    const Part = loaded.value;
    if (Part) return <Part {...props} />;
    if (!loading) {
      loading = true;
      load().then(
        module => {
          loaded.value = module.default;
        },
        () => {
          loading = false;
        },
      );
    }
    return null;
  };
}
