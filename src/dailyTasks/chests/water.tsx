import type { ChestLook } from '../../ui/art/motion/Chest';

export const water: ChestLook = {
  wood: '#35b6cf',
  bands: ['#a8e0ec', '#e9fbff'],
  lock: '#14698c',
  crest: () => (
    <>
      <path d="M28 22C27 4 50-7 65 5 55 3 51 10 56 13 61 16 66 12 72 22z" fill="#1f9cc8" />
      <path d="M35 21C35 10 45 2 54 3" fill="none" stroke="#bff2ff" stroke-width="4" stroke-linecap="round" />
      <path d="M75 6h0" stroke="#1f9cc8" stroke-width="7" stroke-linecap="round" />
    </>
  ),
  pattern: () => (
    <path d="M12 44q6.5-6 13 0t13 0 13 0 13 0 13 0 11 0V50c0 2-1 3-3 3H15c-2 0-3-1-3-3z" fill="#1f8fb5" />
  ),
  emblem: () => (
    <path d="M50 53.5c4 5.5 6.5 8.5 6.5 12.5a6.5 6.5 0 0 1-13 0c0-4 2.5-7 6.5-12.5z" fill="#bff2ff" />
  ),
};
