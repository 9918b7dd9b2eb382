export { default as interested } from '~icons/fluent-emoji-flat/face-with-monocle';
export { default as physicalActivity } from '~icons/fluent-emoji-flat/man-running';
export { default as underPressure } from '~icons/fluent-emoji-flat/person-bowing';
export { default as none } from '~icons/fluent-emoji-flat/prohibited';
export { default as quietEnvironments } from '~icons/fluent-emoji-flat/shushing-face';
export { default as backgroundNoise } from '~icons/fluent-emoji-flat/speaker-high-volume';
