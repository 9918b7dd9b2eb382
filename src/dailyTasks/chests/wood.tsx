import type { ChestLook } from '../../ui/art/motion/Chest';

export const wood: ChestLook = {
  wood: '#c98546',
  bands: ['#3f9a52', '#6cc060'],
  lock: '#7a4a1d',
  crest: () => (
    <>
      <path d="M50 20V8" stroke="#3f9a52" stroke-width="4" stroke-linecap="round" />
      <path d="M50 10C50 0 40-4 31-2 32 7 40 12 50 10z" fill="#6cc060" />
      <path d="M50 10C50 2 58-4 68-1 67 7 60 12 50 10z" fill="#3f9a52" />
    </>
  ),
  pattern: () => <path d="M14 36H86M13 46H87" stroke="#9a602d" stroke-width="2.5" opacity=".7" />,
  emblem: () => (
    <>
      <path d="M43 71C41 60 48 55 58 55 59 65 53 72 43 71z" fill="#b5eb8d" />
      <path d="M43 72L53 61" stroke="#2a7a46" stroke-width="2.5" stroke-linecap="round" />
    </>
  ),
};
