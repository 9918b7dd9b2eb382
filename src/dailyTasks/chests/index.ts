import { type Day, weekdayOf } from '../../base/clock';
import type { ChestLook } from '../../ui/art/motion/Chest';
import { earth } from './earth';
import { fire } from './fire';
import { gold } from './gold';
import { moon } from './moon';
import { sun } from './sun';
import { water } from './water';
import { wood } from './wood';

/** From Monday to Sunday. */
const chests: readonly ChestLook[] = [moon, fire, water, wood, gold, earth, sun];

export const chestOf = (day: Day): ChestLook => chests[weekdayOf(day)]!;
