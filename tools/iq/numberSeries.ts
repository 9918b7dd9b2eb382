import type { Picture } from '../../src/assessments/pictures/model';
import type { Random } from '../../src/base/random';
import { type Draft, range, search } from './draft';
import { finish, numeral } from './numberOptions';

export type SeriesRule =
  | 'plus'
  | 'times'
  | 'growing'
  | 'timesPlus'
  | 'lastTwo'
  | 'twoSteps'
  | 'twoOperations'
  | 'inTurn'
  | 'doubledInTurn';

function makeValues(random: Random, rule: SeriesRule, length: number): number[] {
  const start = random.between(1, 20);
  const next = (first: number, step: (value: number, i: number) => number) => {
    const values = [first];
    while (values.length < length) values.push(step(values.at(-1)!, values.length - 1));
    return values;
  };
  switch (rule) {
    case 'plus': {
      const by = random.pick([3, 4, 6, 7, 8, 9, -4, -6, -7]);
      return next(by < 0 ? start + 60 : start, value => value + by);
    }
    case 'times':
      return next(random.between(1, 5), value => value * 2);
    case 'growing': {
      const [by, more] = [random.between(1, 5), random.between(1, 4)];
      return next(start, (value, i) => value + by + more * i);
    }
    case 'timesPlus': {
      const more = random.pick([1, 2, 3, -1]);
      return next(random.between(2, 5), value => 2 * value + more);
    }
    case 'lastTwo': {
      const values = [random.between(1, 6), random.between(1, 9)];
      while (values.length < length) values.push(values.at(-1)! + values.at(-2)!);
      return values;
    }
    case 'twoSteps': {
      const [up, down] = [random.between(5, 9), random.between(1, 4)];
      return next(start, (value, i) => (i % 2 ? value - down : value + up));
    }
    case 'twoOperations': {
      const by = random.between(1, 4);
      return next(random.between(1, 4), (value, i) => (i % 2 ? value * 2 : value + by));
    }
    case 'doubledInTurn': {
      const [first, down] = [random.between(3, 7), random.between(2, 5)];
      return range(length).map(i => (i % 2 ? first * 2 ** (i >> 1) : start + 20 - down * (i >> 1)));
    }
    case 'inTurn': {
      const [up, down] = [random.between(2, 6), random.between(2, 5)];
      return range(length).map(i => (i % 2 ? start + 30 - down * (i >> 1) : start + up * (i >> 1)));
    }
  }
}

export type SeriesLook = 'cards' | 'round' | 'stairs' | 'caterpillar' | 'pennants';
const lengths: Record<SeriesLook, number> = { cards: 6, round: 8, stairs: 6, caterpillar: 7, pennants: 6 };

export function makeNumberSeries(random: Random, place: number, look: SeriesLook, rule: SeriesRule): Draft {
  return search(`numbers, ${look} ${rule}`, 20_000, () => {
    const values = makeValues(random, rule, lengths[look]);
    if (values.some(value => value < 1 || value > 400) || new Set(values).size < values.length)
      return undefined;
    const shown = [...values.slice(0, -1), null];
    const picture: Picture =
      look === 'cards' || look === 'round'
        ? { type: 'series', cells: shown.map(value => (value === null ? null : numeral(value))) }
        : { type: 'numbers', look, values: shown };
    const steps = values.slice(1).map((value, i) => Math.abs(value - values[i]!));
    return finish(random, 'whichNumberCompletesTheSequence', picture, values.at(-1)!, place, steps.slice(-2));
  });
}
