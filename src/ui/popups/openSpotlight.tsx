import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { Spotlight } from '../Spotlight';
import { openPopup, type PopupOptions } from './stack';

interface Options<T> {
  /** What stays bright. */
  elements: readonly Element[];
  /** Their corner radius in pixels. */
  radius?: number;
  /** A tap beside the view. */
  onTap?: (event: MouseEvent, close: (answer: T) => void) => void;
  view: (close: (answer: T) => void) => ComponentChildren;
  popup: PopupOptions;
}

/** Darkens the page but for some of its parts and explains them. */
export function openSpotlight<T = void>({
  elements,
  radius,
  onTap,
  view,
  popup,
}: Options<T>): Promise<T | undefined> {
  return openPopup<T>(
    close => (
      <OnceOpen>
        <Spotlight elements={elements} radius={radius} onTap={event => onTap?.(event, close)}>
          {view(close)}
        </Spotlight>
      </OnceOpen>
    ),
    { ...popup, form: 'cover', keepsLight: true },
  );
}

/** The popup opens after its content is made, and what opens later lies above. */
function OnceOpen({ children }: { children: ComponentChildren }): ComponentChildren {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => setOpen(true), []);
  return isOpen && children;
}
