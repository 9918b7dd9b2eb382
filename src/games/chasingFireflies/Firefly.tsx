import { useEffect, useRef } from 'preact/hooks';
import css from './Firefly.module.css';

const plum = '#2b1b55';

interface Props {
  isLit: boolean;
  /** Changes whenever the whole swarm beats its wings. */
  stirs: number;
}

/** Asleep in the dark, awake and beaming when it glows. */
export function Firefly({ isLit, stirs }: Props) {
  const fly = useRef<HTMLSpanElement>(null);
  useEffect(() => beatWings(fly.current!, 5), [stirs]);
  useEffect(() => {
    if (isLit) beatWings(fly.current!, 2);
  }, [isLit]);
  return (
    <span ref={fly} class={css.fly} data-lit={isLit}>
      <span class={css.glow} />
      <Wing side="left" />
      <Wing side="right" />
      <svg viewBox="0 0 100 100" class={css.body} aria-hidden="true">
        <path
          d="M43 24C41 14 36 10 30 11M57 24C59 14 64 10 70 11"
          fill="none"
          stroke={plum}
          stroke-width="4"
          stroke-linecap="round"
        />
        <circle cx="50" cy="34" r="17" fill={plum} />
        <ellipse cx="50" cy="63" rx="25" ry="28" fill="#4d7389" />
        <path d="M66 42A25 28 0 0 1 36 86 30 34 0 0 0 66 42z" fill={plum} opacity=".2" />
        <path
          d="M36 61q4 4 8 0M56 61q4 4 8 0"
          fill="none"
          stroke={plum}
          stroke-width="3"
          stroke-linecap="round"
        />
      </svg>
      <svg viewBox="0 0 100 100" class={`${css.body} ${css.awake}`} aria-hidden="true">
        <ellipse cx="50" cy="63" rx="25" ry="28" fill="var(--body)" />
        <path d="M66 42A25 28 0 0 1 36 86 30 34 0 0 0 66 42z" fill={plum} opacity=".14" />
        <path
          d="M33 55q2-8 8-11"
          fill="none"
          stroke="#fff"
          stroke-width="4"
          stroke-linecap="round"
          opacity=".6"
        />
        <ellipse cx="40" cy="62" rx="4" ry="5.2" fill={plum} />
        <ellipse cx="60" cy="62" rx="4" ry="5.2" fill={plum} />
        <circle cx="38.7" cy="60" r="1.5" fill="#fff" />
        <circle cx="58.7" cy="60" r="1.5" fill="#fff" />
        <path d="M45 69q5 6 10 0" fill="none" stroke={plum} stroke-width="3" stroke-linecap="round" />
      </svg>
    </span>
  );
}

function Wing({ side }: { side: 'left' | 'right' }) {
  return (
    <svg viewBox="0 0 60 40" class={`${css.wing} ${css[side]}`} data-wing={side} aria-hidden="true">
      <path
        d="M58 30C48 6 22-4 8 6-4 16 6 34 26 37 40 39 52 37 58 30z"
        transform={side === 'right' ? 'matrix(-1 0 0 1 60 0)' : undefined}
      />
    </svg>
  );
}

const angle = 11.5;
const beatTime = 100;

function beatWings(fly: HTMLElement, beats: number): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  for (const wing of fly.querySelectorAll<SVGElement>('[data-wing]')) {
    const turn = wing.dataset.wing === 'left' ? angle : -angle;
    wing.animate(
      { transform: ['none', `rotate(${turn}deg)`, `rotate(${-turn}deg)`, 'none'] },
      { duration: beatTime, iterations: beats },
    );
  }
}
