import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks';
import css from './FitText.module.css';
import { FitGroup, type FitOptions, keepFitted } from './fitter';

interface Props extends Partial<FitOptions> {
  children: string | number;
  class?: string;
  id?: string;
  testId?: string;
  /** The same text in pieces, such as letters that move one by one. */
  pieces?: ComponentChildren;
}

/**
 * A text in the font size of its style, or smaller where the room asks for it. The style says the size wished
 * for; one line unless `maxLines` allows more.
 */
export function FitText({
  children,
  class: extra = '',
  id,
  testId,
  maxLines = 1,
  minFontSize = 12,
  stepGranularity = 1,
  wrapWords = false,
  fillsHeight = false,
  group,
  pieces,
}: Props) {
  const box = useRef<HTMLSpanElement>(null);
  const label = useRef<HTMLSpanElement>(null);
  const text = String(children);
  useLayoutEffect(() => {
    const options = { maxLines, minFontSize, stepGranularity, wrapWords, fillsHeight, group };
    return keepFitted(box.current!, label.current!, options);
  }, [text, extra, maxLines, minFontSize, stepGranularity, wrapWords, fillsHeight, group]);
  const form = `${css.box} ${maxLines === 1 ? css.single : ''} ${fillsHeight ? css.filling : ''}`;
  return (
    <span ref={box} class={`${form} ${extra}`} id={id} data-testid={testId} data-text={text}>
      <span ref={label} class={css.label}>
        {pieces ?? text}
      </span>
    </span>
  );
}

/** For texts that must share one font size: pass the result to each as `group`. */
export function useFitGroup(): FitGroup {
  return useMemo(() => new FitGroup(), []);
}
