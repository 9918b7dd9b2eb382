// Milliseconds.

/** The fruits fall into their tubes when the board opens. */
export const dropTime = 200;
/** A fruit goes up over its tube, or back. */
export const liftTime = 120;
export const flightTime = 400;
/** Between two fruits of one pour. */
export const flightGap = 133;
/** To the rim of a tube that doesn't take it, and back. */
export const refuseTime = 420;
/** All tubes find their places when one more comes. */
export const shiftTime = 300;
export const blendTime = 1600;
