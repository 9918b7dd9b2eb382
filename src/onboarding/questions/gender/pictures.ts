export { default as male } from '~icons/fluent-emoji-flat/man-beard';
export { default as nonBinary } from '~icons/fluent-emoji-flat/person';
export { default as female } from '~icons/fluent-emoji-flat/woman';
export { default as preferNotToSay } from '~icons/fluent-emoji-flat/zipper-mouth-face';
