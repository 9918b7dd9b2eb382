export { default as losingItems } from '~icons/fluent-emoji-flat/key';
export { default as forgetThings } from '~icons/fluent-emoji-flat/person-facepalming';
export { default as none } from '~icons/fluent-emoji-flat/prohibited';
export { default as emotionalFluctuation } from '~icons/fluent-emoji-flat/roller-coaster';
export { default as deadlines } from '~icons/fluent-emoji-flat/spiral-calendar';
export { default as mindJumps } from '~icons/fluent-emoji-flat/thinking-face';
