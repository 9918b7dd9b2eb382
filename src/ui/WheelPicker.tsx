import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { useScope } from './useScope';
import css from './WheelPicker.module.css';

interface Props {
  /** The texts to choose from. */
  options: readonly string[];
  index: number;
  onChange: (index: number) => void;
  /** Its name for screen readers. */
  label: string;
  class?: string;
  testId?: string;
  /** Begins the key of each row, which ends with its place. */
  optionKey?: string;
}

/** A wheel of texts: turned by finger, mouse wheel or arrow keys, with the chosen one in the middle. */
export function WheelPicker(props: Props) {
  const { options, index, onChange, label, class: extra = '', testId, optionKey } = props;
  const wheel = useRef<HTMLDivElement>(null);
  const scope = useScope();
  const settled = useRef({ index, onChange });
  settled.current = { index, onChange };

  const rowHeight = () => wheel.current!.scrollHeight / (options.length + 4);
  const indexInMiddle = () => Math.round(wheel.current!.scrollTop / rowHeight());
  const turnTo = (next: number, behavior: ScrollBehavior = 'smooth') =>
    wheel.current!.scrollTo({ top: next * rowHeight(), behavior });

  useLayoutEffect(() => turnTo(index, 'instant'), [options.length]);

  useEffect(() => {
    if (indexInMiddle() !== index) turnTo(index);
  }, [index]);

  useEffect(() => {
    let cancel = () => {};
    const settle = () => {
      const next = Math.max(0, Math.min(indexInMiddle(), options.length - 1));
      if (next !== settled.current.index) settled.current.onChange(next);
    };
    const onScroll = () => {
      cancel();
      cancel = scope.after(120, settle);
    };
    const element = wheel.current!;
    element.addEventListener('scroll', onScroll, { passive: true });
    return () => element.removeEventListener('scroll', onScroll);
  }, [options.length]);

  const onKeyDown = (event: KeyboardEvent) => {
    const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };
    const step = { ...steps, Home: -options.length, End: options.length }[event.key];
    if (!step) return;
    event.preventDefault();
    onChange(Math.max(0, Math.min(index + step, options.length - 1)));
  };

  const onClick = ({ target }: MouseEvent) => {
    const row = [...wheel.current!.children].indexOf(target as Element);
    if (row >= 0) onChange(row);
  };

  return (
    <div class={`${css.frame} ${extra}`}>
      <div
        ref={wheel}
        class={css.wheel}
        role="spinbutton"
        tabIndex={0}
        aria-label={label}
        aria-valuenow={index}
        aria-valuemin={0}
        aria-valuemax={options.length - 1}
        aria-valuetext={options[index]}
        data-keeps-drag
        data-testid={testId}
        onKeyDown={onKeyDown}
        onClick={onClick}
      >
        {options.map((option, i) => (
          <div
            key={option}
            class={`${css.option} ${i === index ? css.chosen : ''}`}
            data-testid={optionKey && `${optionKey}${i}`}
          >
            {option}
          </div>
        ))}
      </div>
    </div>
  );
}
