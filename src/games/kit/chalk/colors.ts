export const right = '#ffe27a';
export const wrong = '#ffb3a7';
