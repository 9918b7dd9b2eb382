/* Whatever an emblem stands on may set these four, so that one drawing serves every island and every state. */
export const figure = 'var(--figure, #7453cc)';
export const tone = 'var(--tone, #b9a6f5)';
export const warm = 'var(--warm, #ff9d3c)';
export const mark = 'var(--mark, #2b1b55)';
