export { default as leaveBed } from '~icons/fluent-emoji-flat/bed';
export { default as workTasks } from '~icons/fluent-emoji-flat/card-index-dividers';
export { default as sittingMeeting } from '~icons/fluent-emoji-flat/chair';
export { default as other } from '~icons/fluent-emoji-flat/eyes';
export { default as readingTexts } from '~icons/fluent-emoji-flat/page-facing-up';
export { default as runningErrands } from '~icons/fluent-emoji-flat/shopping-cart';
export { default as respondingMessages } from '~icons/fluent-emoji-flat/speech-balloon';
export { default as onTime } from '~icons/fluent-emoji-flat/ten-oclock';
