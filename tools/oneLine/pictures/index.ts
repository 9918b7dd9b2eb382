import type { Sketch } from '../sketch';
import * as animals from './animals';
import * as food from './food';
import * as nature from './nature';
import * as sweets from './sweets';
import * as things from './things';
import * as travel from './travel';
import * as treasures from './treasures';
import * as waterAnimals from './waterAnimals';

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
