import type { Sketch } from '../sketch';
import * as animals from './animals';
import * as food from './food';
import * as nature from './nature';
import * as sweets from './sweets';
import * as things from './things';
import * as travel from './travel';
import * as treasures from './treasures';
import * as waterAnimals from './waterAnimals';

/**
 * All pictures by their names in `orders.ts`. To add one, draw it in one of these files and run
 * `node tools/load.mjs tools/oneLine/check.ts`, which says what is wrong with it or writes it into the game.
 */
export const sketches: Record<string, Sketch> = {
  ...animals,
  ...food,
  ...nature,
  ...sweets,
  ...things,
  ...travel,
  ...treasures,
  ...waterAnimals,
};
