/** The media query by which a window has a tablet's size. */
export const tabletSize = '(min-width: 550px) and (min-height: 550px)';
