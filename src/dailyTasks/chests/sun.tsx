import type { ChestLook } from '../../ui/art/motion/Chest';

export const sun: ChestLook = {
  wood: '#ff9d3c',
  bands: ['#ffd98a', '#fff3cf'],
  lock: '#c9621a',
  crest: () => (
    <path
      d="M50-5L56 12 70 1 69 16 85 12 78 24H22L15 12 31 16 30 1 44 12z"
      fill="#ffd34f"
      stroke="#ffd34f"
      stroke-width="3"
      stroke-linejoin="round"
    />
  ),
  emblem: () => (
    <>
      <circle cx="50" cy="64" r="7" fill="#ffe37a" />
      <path d="M47 62.5h0M53 62.5h0" stroke="#7a4a1d" stroke-width="2.6" stroke-linecap="round" />
      <path d="M47.5 66q2.5 2.5 5 0" stroke="#7a4a1d" stroke-width="1.6" fill="none" stroke-linecap="round" />
    </>
  ),
};
