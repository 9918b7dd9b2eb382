export { default as no } from '~icons/fluent-emoji-flat/thumbs-down';
export { default as yes } from '~icons/fluent-emoji-flat/thumbs-up';
