export { default as mindScattering } from '~icons/fluent-emoji-flat/brain';
export { default as focus } from '~icons/fluent-emoji-flat/bullseye';
export { default as other } from '~icons/fluent-emoji-flat/eyes';
export { default as energySwing } from '~icons/fluent-emoji-flat/high-voltage';
export { default as procrastination } from '~icons/fluent-emoji-flat/hourglass-not-done';
export { default as selfCriticism } from '~icons/fluent-emoji-flat/persevering-face';
export { default as routine } from '~icons/fluent-emoji-flat/person-bowing';
