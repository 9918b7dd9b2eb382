import type { ComponentChildren } from 'preact';
import css from './Badge.module.css';

interface Props {
  shown: boolean;
  /** `tab` for small things, `banner` for wide ones. */
  kind?: 'tab' | 'banner';
  children: ComponentChildren;
  class?: string;
}

/** A red "1" over the corner of what it wraps. It takes no room. */
export function Badge({ shown, kind = 'tab', children, class: extra = '' }: Props) {
  return (
    <span class={`${css.place} ${extra}`}>
      {children}
      {shown && (
        <span class={`${css.badge} ${css[kind]}`} aria-hidden="true" data-testid="badge">
          1
        </span>
      )}
    </span>
  );
}
