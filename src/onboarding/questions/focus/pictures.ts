export { default as testMyIqAndSkills } from '~icons/fluent-emoji-flat/bullseye';
export { default as improveMyMemory } from '~icons/fluent-emoji-flat/elephant';
export { default as other } from '~icons/fluent-emoji-flat/eyes';
export { default as overcomeAdhd } from '~icons/fluent-emoji-flat/face-with-spiral-eyes';
export { default as manageAnxiety } from '~icons/fluent-emoji-flat/person-in-lotus-position';
export { default as stayMentallyActive } from '~icons/fluent-emoji-flat/puzzle-piece';
