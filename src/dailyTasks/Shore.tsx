import Palm from '~icons/fluent-emoji-flat/palm-tree';
import Turtle from '~icons/fluent-emoji-flat/turtle';
import { dayNumber, today } from '../base/clock';
import { Drum } from '../ui/art/Drum';
import type { VimzoCostume } from '../ui/art/vimzo/costumes';
import { Vimzo } from '../ui/art/vimzo/Vimzo';
import css from './Shore.module.css';
import type { DayState } from './tasks';

/** Somebody else looks for treasure every day. */
const seekers: readonly VimzoCostume[] = [
  'detective',
  'snorkel',
  'explorer',
  'fisher',
  'islander',
  'moonScout',
  'parrot',
  'wizard',
  'traveler',
];

/** A beach where the tide leaves chests, in the light of the hour. */
export function Shore({ state }: { state: DayState }) {
  return (
    <div class={css.shore} data-state={state}>
      <div class={css.light} />
      <div class={css.island}>
        <svg viewBox="-105 -40 210 100" class={css.sand} aria-hidden="true">
          <ellipse cy="24" rx="100" ry="30" fill="#fff" opacity=".35" />
          <Drum rx={92} ry={26} height={26} />
        </svg>
        <Palm class={css.palm} />
        <Vimzo costume={seekers[dayNumber(today.value) % seekers.length]} size={128} class={css.seeker} />
      </div>
      <div class={css.beach}>
        <svg viewBox="0 0 375 190" aria-hidden="true">
          <path d="M-400 26Q-100 40 0 14T190 16 375 4 775 20V190H-400z" fill="#fff" opacity=".65" />
          <path d="M-400 44Q-100 56 0 28T190 30 375 18 775 34V190H-400z" fill="#fbdca6" />
          <g fill="none" stroke-linecap="round">
            <path d="M72 112q40-36 100-14t104 2" stroke="#c98a4b" stroke-width="8" stroke-dasharray="16 14" />
            <path d="M298 92l24 24M322 92l-24 24" stroke="#df5f55" stroke-width="10" />
          </g>
        </svg>
        <Turtle class={css.turtle} />
      </div>
    </div>
  );
}
