/**
 * For the element around a board that is played by arrows, letters or digits. Screen readers keep these keys for
 * themselves, but hand them on in a toolbar.
 */
export const takesKeys = { role: 'toolbar' } as const;
