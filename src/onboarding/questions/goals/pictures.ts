export { default as assessMyIqAbilities } from '~icons/fluent-emoji-flat/bullseye';
export { default as other } from '~icons/fluent-emoji-flat/eyes';
export { default as boostMentalAgility } from '~icons/fluent-emoji-flat/flexed-biceps';
export { default as takeItEasy } from '~icons/fluent-emoji-flat/person-getting-massage';
export { default as manageAnxiety } from '~icons/fluent-emoji-flat/person-in-lotus-position';
