export { default as wholeLife } from '~icons/fluent-emoji-flat/confounded-face';
export { default as fewMonths } from '~icons/fluent-emoji-flat/confused-face';
export { default as notSure } from '~icons/fluent-emoji-flat/thinking-face';
export { default as fewYears } from '~icons/fluent-emoji-flat/worried-face';
