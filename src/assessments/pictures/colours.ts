/** Told apart with every kind of colour blindness, and at least 5.5 : 1 on a cell. */
export const white = '#ffffff';
export const amber = '#ffb000';
export const blue = '#63bdff';

export const panel = '#2d1d6c';
export const cell = '#3c2c7e';
export const purple = '#5d40ad';
