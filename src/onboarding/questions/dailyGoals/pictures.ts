export { default as tenMin } from '~icons/fluent-emoji-flat/grinning-face';
export { default as fiveMin } from '~icons/fluent-emoji-flat/slightly-smiling-face';
export { default as fifteenMin } from '~icons/fluent-emoji-flat/star-struck';
