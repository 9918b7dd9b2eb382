import { signal } from '@preact/signals';
import type { ComponentType } from 'preact';

export interface PictureProps {
  width?: number | string;
  height?: number | string;
}

export type PictureLoader = () => Promise<{ default: ComponentType<PictureProps> }>;

/** A picture fetched when it is first shown. Until then, and where it can't be had, its place stays empty. */
export function lazyPicture(load: PictureLoader): ComponentType<PictureProps> {
  const loaded = signal<ComponentType<PictureProps> | null>(null);
  let loading = false;

  return function LazyPicture(props) {
    const Picture = loaded.value;
    if (Picture) return <Picture {...props} />;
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
