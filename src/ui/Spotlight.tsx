import type { ComponentChildren } from 'preact';
import { type MutableRef, useId, useLayoutEffect, useRef, useState } from 'preact/hooks';
import css from './Spotlight.module.css';
import { useScope } from './useScope';

export interface SpotlightTarget {
  element: MutableRef<Element | null> | Element;
  /** Room left free around the element, in pixels. */
  padding?: number;
  /** Corner radius of the hole in pixels. */
  radius?: number | undefined;
}

interface Props {
  targets: readonly SpotlightTarget[];
  /** Takes every tap on the screen. Without it taps go through to what lies below. */
  onTap?: (event: MouseEvent) => void;
  /** The explanation, above the dark layer. */
  children?: ComponentChildren;
  testId?: string;
}

type Hole = { x: number; y: number; width: number; height: number; rx: number };

/** Darkens the screen except for holes around some elements. Elements that aren't there leave no hole. */
export function Spotlight({ targets, onTap, children, testId }: Props) {
  const layer = useRef<HTMLDivElement>(null);
  const [holes, setHoles] = useState<readonly Hole[]>([]);
  const mask = useId();
  const scope = useScope();
  const current = useRef(targets);
  current.current = targets;

  const measure = () => setHoles(current.current.flatMap(holeAround));
  useLayoutEffect(() => {
    layer.current!.showPopover();
    scope.listen(window, 'resize', measure);
    scope.listen(window, 'scroll', measure, { capture: true, passive: true });
  }, []);
  useLayoutEffect(measure, [targets]);

  return (
    <div ref={layer} popover="manual" class={css.layer} data-testid={testId}>
      <svg class={css.dark} aria-hidden="true">
        <mask id={mask}>
          <rect width="100%" height="100%" fill="#fff" />
          {holes.map(hole => (
            <rect {...hole} />
          ))}
        </mask>
        <rect width="100%" height="100%" opacity=".7" mask={`url(#${mask})`} />
      </svg>
      {onTap && <button type="button" class={css.catcher} tabIndex={-1} aria-hidden="true" onClick={onTap} />}
      <div class={css.content}>{children}</div>
    </div>
  );
}

function holeAround({ element, padding = 0, radius = 8 }: SpotlightTarget): Hole[] {
  const box = ('current' in element ? element.current : element)?.getBoundingClientRect();
  if (!box || box.width === 0) return [];
  return [
    {
      x: box.left - padding,
      y: box.top - padding,
      width: box.width + 2 * padding,
      height: box.height + 2 * padding,
      rx: radius,
    },
  ];
}
