import type { PathPlace } from './stretches';

/** Puts something with the class `placed` on the path. `foot` is where the box that it stands in begins. */
export const placeStyle = ({ x, height }: PathPlace, foot = 0) => ({ '--x': x, '--height': height - foot });
