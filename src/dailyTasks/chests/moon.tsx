import type { ChestLook } from '../../ui/art/motion/Chest';

export const moon: ChestLook = {
  wood: '#5560c4',
  bands: ['#a9b2ea', '#dfe4ff'],
  lock: '#2f367f',
  crest: () => (
    <path
      d="M57-4A13 13 0 1 0 62 17 11.5 11.5 0 0 1 57-4z"
      fill="#ffe08a"
      stroke="#ffe08a"
      stroke-width="3"
      stroke-linejoin="round"
    />
  ),
  pattern: () => (
    <>
      <path d="M50 20l2.6 5.6 6 .8-4.4 4.2 1 6-5.2-3-5.2 3 1-6-4.4-4.2 6-.8z" fill="#ffe9a0" />
      <path d="M19 33h0M81 30h0" stroke="#fff" stroke-width="4" stroke-linecap="round" />
    </>
  ),
  emblem: () => (
    <path
      d="M54.5 55.5a9.5 9.5 0 1 0 4.5 13.5 8 8 0 0 1-4.5-13.5z"
      fill="#ffe9a0"
      stroke="#ffe9a0"
      stroke-width="2"
      stroke-linejoin="round"
    />
  ),
};
