export { default as iqTestResult } from '~icons/fluent-emoji-flat/brain';
export { default as levelOfAnxiety } from '~icons/fluent-emoji-flat/persevering-face';
export { default as adhdType } from '~icons/fluent-emoji-flat/person-bowing';
export { default as procrastinationStyle } from '~icons/fluent-emoji-flat/person-running';
export { default as personalityType } from '~icons/fluent-emoji-flat/speaking-head';
