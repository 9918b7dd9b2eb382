import type { ComponentChildren, CSSProperties } from 'preact';
import css from './effects.module.css';

interface Props {
  children: ComponentChildren;
  class?: string;
}

/** A bright stripe that crosses its child every few seconds. */
export function ShineSweep({ children, class: extra = '' }: Props) {
  return <div class={`${css.shine} ${extra}`}>{children}</div>;
}

/** Blurs what lies behind it. */
export function FrostedPanel({ children, class: extra = '' }: Props) {
  return <div class={`${css.frosted} ${extra}`}>{children}</div>;
}

/** Letters with an outline around them. */
export function OutlinedText({ children, class: extra = '', stroke }: Props & { stroke: string }) {
  return (
    <span class={`${css.outlined} ${extra}`} style={{ '--stroke': stroke } as CSSProperties}>
      {children}
    </span>
  );
}

/** Letters filled with a gradient. */
export function GradientText({ children, class: extra = '', gradient }: Props & { gradient: string }) {
  return (
    <span class={`${css.gradient} ${extra}`} style={{ backgroundImage: gradient }}>
      {children}
    </span>
  );
}
