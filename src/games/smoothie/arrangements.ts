import type { Random } from '../../base/random';
import type { Fruit } from './fruits';
import { capacity } from './rules';

/** Full tubes with four fruits of each kind, the top fruit first. */
type Arrangement = (kinds: readonly Fruit[], random: Random) => Fruit[][];

/**
 * Ways for the fruits to lie that each ask for a thought of their own, in the order in which the configuration counts
 * them. Not all such boards can be sorted.
 */
export const arrangements: readonly Arrangement[] = [
  inTwos,
  withStranger,
  onSameBottom,
  betweenTwo,
  inStripes,
];

/** Half a tube has to be free wherever one goes. */
function inTwos(kinds: readonly Fruit[], random: Random): Fruit[][] {
  return pairUp(kinds, random).map(([one, other]) => [one, one, other, other]);
}

/** All but one fruit of a tube are equal. With little room, only one tube can begin. */
function withStranger(kinds: readonly Fruit[], random: Random): Fruit[][] {
  const circle = random.shuffle(kinds);
  return circle.map((kind, i) => {
    const stranger = circle[(i + 1) % circle.length]!;
    return Array<Fruit>(capacity)
      .fill(kind)
      .with(random.between(1, capacity - 1), stranger);
  });
}

/** One kind lies at the bottom of four tubes: one of them has to be emptied for it. */
function onSameBottom([bottom, ...kinds]: readonly Fruit[], random: Random): Fruit[][] {
  const others = random.shuffle(kinds.flatMap(kind => Array<Fruit>(capacity).fill(kind)));
  const tubes = Array.from({ length: capacity }, () => [...others.splice(0, capacity - 1), bottom!]);
  while (others.length > 0) tubes.push(others.splice(0, capacity));
  return tubes;
}

/** What lies on top belongs to the bottom, and finds it covered. */
function betweenTwo(kinds: readonly Fruit[], random: Random): Fruit[][] {
  return pairUp(kinds, random).map(([one, other]) => [one, other, other, one]);
}

/** Two kinds take turns: no pour ever takes more than one fruit, until there is a place for both. */
function inStripes(kinds: readonly Fruit[], random: Random): Fruit[][] {
  return pairUp(kinds, random).map(([one, other]) => [one, other, one, other]);
}

/** Each kind twice, in pairs drawn by chance. */
function pairUp(kinds: readonly Fruit[], random: Random): [Fruit, Fruit][] {
  const all = random.shuffle([...kinds, ...kinds]);
  return kinds.map((_, i) => [all[2 * i]!, all[2 * i + 1]!]);
}
