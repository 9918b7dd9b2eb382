export { default as mindMath } from '~icons/fluent-emoji-flat/abacus';
export { default as memory } from '~icons/fluent-emoji-flat/elephant';
export { default as focus } from '~icons/fluent-emoji-flat/face-with-monocle';
export { default as solvingChallenges } from '~icons/fluent-emoji-flat/light-bulb';
