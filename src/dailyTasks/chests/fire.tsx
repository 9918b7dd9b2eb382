import type { ChestLook } from '../../ui/art/motion/Chest';

export const fire: ChestLook = {
  wood: '#ec5b4f',
  bands: ['#6c1f38', '#8d2b45'],
  lock: '#6c1f38',
  crest: () => (
    <>
      <path
        d="M36 22C30 10 39 8 38 0 46 4 46 9 49 12 50 7 53 5 53-3 63 5 60 11 62 14 64 12 65 10 64 6 72 13 68 20 64 22z"
        fill="#ff9d3c"
      />
      <path
        d="M43 22C40 15 46 14 47 9 51 12 52 15 53 17 55 15 55 13 55 11 60 15 59 20 57 22z"
        fill="#ffd667"
      />
    </>
  ),
  emblem: () => (
    <path
      d="M50 54c1 5 7 6 7 12.5a7 7 0 0 1-14 0c0-3 1.5-4 2.5-6 1 1.5 1.5 2 2.5 2 0-3 0-6 2-8.5z"
      fill="#ffd667"
    />
  ),
};
