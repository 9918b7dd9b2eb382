import type { ChestLook } from '../../ui/art/motion/Chest';

export const earth: ChestLook = {
  wood: '#7fae5a',
  bands: ['#c98f55', '#e9c08a'],
  lock: '#8a5a32',
  crest: () => (
    <ellipse
      cx="50"
      cy="31"
      rx="55"
      ry="13"
      transform="rotate(-9 50 31)"
      fill="none"
      stroke="#e9905a"
      stroke-width="6"
    />
  ),
  pattern: () => <path d="M40 24h12l5 6-7 6H40l-5-6zM76 38h9v9h-12z" fill="#5d8c43" />,
  front: () => <path d="M-4.3 39.6A55 13-9 0 0 104.3 22.4" fill="none" stroke="#ffb98a" stroke-width="6.5" />,
  emblem: () => (
    <>
      <circle cx="50" cy="64" r="6.5" fill="#ffcf95" />
      <path d="M39 67q11 4 22-6" fill="none" stroke="#fff3dc" stroke-width="3" stroke-linecap="round" />
    </>
  ),
};
