import type { ReadonlySignal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { lazyPart } from './lazyPart';
import type { BubbleProps } from './TooltipBubble';

interface Props extends Omit<BubbleProps, 'isShown' | 'onGone'> {
  shown: ReadonlySignal<boolean>;
}

/** Home has several, and mostly shows none. */
const Bubble = lazyPart(() => import('./TooltipBubble'));

/** A bubble with an arrow. It follows `shown`, stays until its way out has ended, and takes no focus. */
export function Tooltip({ shown, ...rest }: Props) {
  const isShown = shown.value;
  const [isThere, setThere] = useState(isShown);
  if (isShown && !isThere) setThere(true);
  return isShown || isThere ? <Bubble {...rest} isShown={isShown} onGone={() => setThere(false)} /> : null;
}
