// Milliseconds.

/** A ring goes up, across, or down: each takes so long. */
export const stepTime = 100;
/** From the tap on a rod until the ring that hovers has landed there. */
export const carryTime = 2 * stepTime;
/** It gives a little as it lands. */
export const settleTime = 130;
/** A ring that is too large shakes its head and goes home. */
export const refuseTime = 560;
/** Between two rings of a finished tower. */
export const chimeGap = 75;
export const growTime = 700;
