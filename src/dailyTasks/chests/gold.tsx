import type { ChestLook } from '../../ui/art/motion/Chest';

export const gold: ChestLook = {
  wood: '#ffc23d',
  bands: ['#7a5fd0', '#a98cf5'],
  lock: '#5d40ad',
  crest: () => (
    <>
      <path
        d="M37 20L34 5l9 7 7-12 7 12 9-7-3 15z"
        fill="#ffd667"
        stroke="#ffd667"
        stroke-width="4"
        stroke-linejoin="round"
      />
      <path d="M34 4h0M50-1h0M66 4h0" stroke="#ff6f80" stroke-width="7" stroke-linecap="round" />
    </>
  ),
  pattern: () => (
    <path
      d="M18 38q1-8 5-11"
      stroke="#fff"
      stroke-width="4"
      stroke-linecap="round"
      fill="none"
      opacity=".8"
    />
  ),
  emblem: () => (
    <>
      <path
        d="M44 57h12l4 5-10 11-10-11z"
        fill="#ff8fa8"
        stroke="#ff8fa8"
        stroke-width="2"
        stroke-linejoin="round"
      />
      <path d="M44 57l6 5 6-5M50 62v9" stroke="#fff" stroke-width="1.5" fill="none" />
    </>
  ),
};
