import type { ComponentChildren, CSSProperties } from 'preact';
import css from './entrances.module.css';

interface Entrance {
  children: ComponentChildren;
  durationMs?: number;
  delayMs?: number;
  /** Any CSS easing; `var(--spring)` for a spring. */
  curve?: string;
  class?: string;
}

interface FadeProps extends Entrance {
  /** Fades out again (400 ms) after standing for `holdMs`. */
  fadeOutAfter?: boolean;
  holdMs?: number;
}

/** Fades in. What can't be seen can't be tapped. */
export function FadeIn({ fadeOutAfter, holdMs = 10, ...entrance }: FadeProps) {
  const { durationMs = 400, delayMs = 0 } = entrance;
  return wrap(entrance, `${css.fade} ${fadeOutAfter ? css.fadeOut : ''}`, {
    '--out-delay': `${delayMs + durationMs + holdMs}ms`,
  });
}

interface ScaleProps extends Entrance {
  beginScale?: number;
  endScale?: number;
  /** Goes back to where it began after standing for `holdMs`. */
  returnAfter?: boolean;
  holdMs?: number;
}

export function ScaleIn(props: ScaleProps) {
  const { beginScale = 0, endScale = 1, returnAfter, holdMs = 10, ...entrance } = props;
  const { durationMs = 400, delayMs = 0 } = entrance;
  return wrap(entrance, `${css.scale} ${returnAfter ? css.scaleBack : ''}`, {
    '--begin': beginScale,
    '--end': endScale,
    '--out-delay': `${delayMs + durationMs + holdMs}ms`,
  });
}

interface SlideProps extends Entrance {
  /** Where it starts, as fractions of its own width and height. */
  beginOffset: readonly [x: number, y: number];
  /** False keeps it at its start until it turns true. */
  autoStart?: boolean;
}

export function SlideIn({ beginOffset, autoStart = true, ...entrance }: SlideProps) {
  return wrap(entrance, `${css.slide} ${autoStart ? '' : css.waiting}`, {
    '--x': `${beginOffset[0] * 100}%`,
    '--y': `${beginOffset[1] * 100}%`,
  });
}

function wrap(entrance: Entrance, kind: string, values: Record<string, string | number>) {
  const { children, durationMs = 400, delayMs = 0, curve = 'var(--ease-out)', class: extra = '' } = entrance;
  const timing = { '--duration': `${durationMs}ms`, '--delay': `${delayMs}ms`, '--curve': curve };
  return (
    <div class={`${kind} ${extra}`} style={{ ...timing, ...values } as CSSProperties}>
      {children}
    </div>
  );
}
