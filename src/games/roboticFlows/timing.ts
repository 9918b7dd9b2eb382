// Milliseconds.

/** Dark tiles light up twice. */
export const warningTime = 2400;
/** From one tile's appearance to the next, unless there are many. */
export const tileBeat = 50;
export const longestAppearance = 1250;
