import type { Figure } from '../../src/assessments/pictures/figures';
import type { ShapeName } from '../../src/assessments/pictures/figures/outlines';
import type { IqQuestionKind, Picture } from '../../src/assessments/pictures/model';
import type { Random } from '../../src/base/random';
import { type Draft, isSame, range, search } from './draft';
import { isSeries, type MiddleName, middles, type OperationName, operations, sayThird } from './numberRules';

const numeral = (value: number): Figure => ({ type: 'numeral', value });

/** Near misses above and below: it is drawn beforehand how many of them are smaller, or the middle one would be right. */
export function numberOptions(
  random: Random,
  right: number,
  steps: readonly number[] = [],
): number[] | undefined {
  const offsets = [...new Set([1, 2, 3, 4, 5, 6, 8, 10, ...steps])].filter(step => step > 0);
  const below = random.int(6);
  const smaller = offsets.map(step => right - step).filter(value => value > 0);
  if (smaller.length < below) return undefined;
  return [
    right,
    ...random.shuffle(smaller).slice(0, below),
    ...random.shuffle(offsets.map(step => right + step)).slice(0, 5 - below),
  ];
}

/** From the smallest on, as one looks for a number; so the right one's place comes by itself. */
function finish(
  random: Random,
  kind: IqQuestionKind,
  picture: Picture,
  right: number,
  place: number,
  steps?: readonly number[],
): Draft | undefined {
  const options = numberOptions(random, right, steps)?.sort((a, b) => a - b);
  if (!options || options.indexOf(right) !== place) return undefined;
  const draft = { kind, picture, options: options.map(numeral), correctAnswer: place };
  return isSame(solveNumbers(draft), [place]) ? draft : undefined;
}

const worthOf = (figure: Figure | null): number | null => {
  if (!figure) return null;
  if (figure.type === 'numeral') return figure.value;
  return figure.type === 'shapes' ? (figure.count ?? 0) : Number.NaN;
};

const wallRows = [1, 2, 3, 4].map(count => range(count).map(i => (count * (count - 1)) / 2 + i));
/** Each brick with the two below it. */
const arches = wallRows
  .slice(0, 3)
  .flatMap((row, i) =>
    row.map((brick, j) => [brick, wallRows[i + 1]![j]!, wallRows[i + 1]![j + 1]!] as const),
  );

const wallLaws = [
  (a: number, b: number) => a + b,
  (a: number, b: number) => Math.abs(a - b),
  (a: number, b: number) => a + b + 1,
  (a: number, b: number) => a * b,
];

const pairLaws: ((a: number, b: number) => number)[] = [
  (a, b) => b - a,
  (a, b) => b / a,
  (a, b) => a + b,
  (a, b) => a * b,
  (a, b) => b - 2 * a,
  (a, b) => b - a * a,
];

function fits(picture: Picture, value: number): boolean {
  const fill = (values: readonly (number | null)[]) => values.map(own => own ?? value);
  switch (picture.type) {
    case 'series':
      return isSeries(fill(picture.cells.map(worthOf)));
    case 'matrix': {
      const cells = picture.cells.map(worthOf);
      const gap = cells.indexOf(null);
      const table = fill(cells);
      const columnwise = [0, 3, 6, 1, 4, 7, 2, 5, 8].map(i => table[i]!);
      return [table, columnwise].some(values => {
        const rows = [0, 3, 6].map(i => values.slice(i, i + 3));
        return (
          Object.values<(a: number, b: number) => number>(operations).some(operation =>
            rows.every(([a, b, c]) => operation(a!, b!) === c),
          ) ||
          (gap === 8 && rows.every(row => row[1]! - row[0]! === row[2]! - row[1]!))
        );
      });
    }
    case 'worths':
      return (
        picture.sums.length > 0 &&
        solveWorths(picture.sums).has(value) &&
        solveWorths(picture.sums).size === 1
      );
    case 'numbers': {
      const values = fill(picture.values);
      if (picture.look === 'bricks')
        return wallLaws.some(law =>
          arches.every(([top, a, b]) => law(values[a]!, values[b]!) === values[top]),
        );
      if (picture.look === 'triangles') {
        return Object.values<(a: number, b: number, c: number) => number>(middles).some(middle =>
          range(3).every(
            i => middle(values[4 * i]!, values[4 * i + 1]!, values[4 * i + 2]!) === values[4 * i + 3],
          ),
        );
      }
      if (picture.look === 'wheel') {
        const pairs = range(4).map(i => [values[i]!, values[i + 4]!] as const);
        const flipped = pairs.map(([a, b]) => [b, a] as const);
        return (
          isSeries(values) ||
          [pairs, flipped].some(all =>
            pairLaws.some(law => all.every(([a, b]) => law(a, b) === law(...all[0]!))),
          )
        );
      }
      return isSeries(values);
    }
    default:
      return false;
  }
}

/** What the open sum can be with whole numbers from 1 on. */
function solveWorths(sums: { shapes: ShapeName[]; sum: number | null }[]): Set<number> {
  const names = [...new Set(sums.flatMap(({ shapes }) => shapes))];
  const found = new Set<number>();
  const total = (worth: Record<string, number>, shapes: ShapeName[]) =>
    shapes.reduce((sum, shape) => sum + worth[shape]!, 0);
  const tryAll = (worth: Record<string, number>, left: string[]) => {
    const [name, ...rest] = left;
    if (name === undefined) {
      if (sums.every(({ shapes, sum }) => sum === null || total(worth, shapes) === sum)) {
        found.add(total(worth, sums.find(({ sum }) => sum === null)!.shapes));
      }
      return;
    }
    for (let value = 1; value <= 30; value++) tryAll({ ...worth, [name]: value }, rest);
  };
  tryAll({}, names);
  return found;
}

/** The options with which the numbers follow a simple rule. */
export const solveNumbers = ({ picture, options }: Pick<Draft, 'picture' | 'options'>): number[] =>
  range(options.length).filter(i => fits(picture, worthOf(options[i]!)!));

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
      return next(random.between(1, 5), value => value * random.pick([2]));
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

/** Three rows of two numbers and what comes of them; the first two may be shown as that many shapes. */
export function makeTable(
  random: Random,
  place: number,
  rule: OperationName,
  shape: ShapeName | undefined,
): Draft {
  return search(`a table, ${rule}`, 20_000, () => {
    const rows = range(3).map(() => {
      const [a, b] = [random.between(2, shape ? 6 : 12), random.between(2, shape ? 6 : 9)];
      return [a, b, operations[rule](a, b)];
    });
    const last = rows[2]!;
    if (
      rows.some(row => row[2]! < 1 || !Number.isInteger(row[2])) ||
      new Set(rows.flat()).size < (shape ? 5 : 7)
    )
      return undefined;
    if (sayThird(rows.slice(0, 2), last).size !== 1) return undefined;
    const cells = rows.flatMap((row, y) =>
      row.map((value, x): Figure | null => {
        if (x === 2) return y === 2 ? null : numeral(value);
        return shape ? { type: 'shapes', shape, fill: x ? 'empty' : 'full', count: value } : numeral(value);
      }),
    );
    return finish(random, 'whichNumberIsMissing', { type: 'matrix', cells }, last[2]!, place);
  });
}

export function makeBricks(random: Random, place: number, law: 0 | 1 | 2, gap: number): Draft {
  return search('a wall', 20_000, () => {
    const values: number[] = [];
    for (const i of wallRows[3]!) values[i] = random.between(1, law === 1 ? 30 : 9);
    for (const [top, a, b] of arches.toReversed()) values[top] = wallLaws[law]!(values[a]!, values[b]!);
    if (values.some(value => value < 1) || new Set(values).size < 8) return undefined;
    const picture: Picture = {
      type: 'numbers',
      look: 'bricks',
      values: values.map((value, i) => (i === gap ? null : value)),
    };
    return finish(random, 'whichNumberIsMissing', picture, values[gap]!, place);
  });
}

export function makeWheel(
  random: Random,
  place: number,
  rule: 'sum' | 'times' | 'twicePlus' | 'square',
): Draft {
  return search(`a wheel, ${rule}`, 20_000, () => {
    const by = random.between(2, 5);
    const total = random.between(15, 30);
    const opposite = {
      sum: (a: number) => total - a,
      times: (a: number) => a * by,
      twicePlus: (a: number) => 2 * a + by,
      square: (a: number) => a * a + by,
    }[rule];
    const half = random
      .shuffle(range(11))
      .slice(0, 4)
      .map(value => value + 2);
    const pairs = half.map(value => (random.int(2) ? [value, opposite(value)] : [value, opposite(value)]));
    const values = [...pairs.map(([a]) => a!), ...pairs.map(([, b]) => b!)];
    if (values.some(value => value < 1) || new Set(values).size < 8) return undefined;
    const gap = random.between(4, 7);
    const picture: Picture = {
      type: 'numbers',
      look: 'wheel',
      values: values.map((value, i) => (i === gap ? null : value)),
    };
    return finish(random, 'whichNumberIsMissing', picture, values[gap]!, place);
  });
}

export function makeTriangles(random: Random, place: number, rule: MiddleName): Draft {
  return search(`triangles, ${rule}`, 20_000, () => {
    const groups = range(3).map(() => {
      const [a, b, c] = range(3).map(() => random.between(1, 9)) as [number, number, number];
      return [a, b, c, middles[rule](a, b, c)];
    });
    if (groups.some(group => new Set(group).size < 4 || group[3]! < 1)) return undefined;
    const values = groups.flat();
    const picture: Picture = { type: 'numbers', look: 'triangles', values: [...values.slice(0, -1), null] };
    return finish(random, 'whichNumberIsMissing', picture, values.at(-1)!, place);
  });
}

/** Each sum adds one shape to those that are known. */
export function makeWorths(
  random: Random,
  place: number,
  shapes: readonly [ShapeName, ShapeName, ShapeName],
  isHard: boolean,
): Draft {
  const [a, b, c] = shapes;
  const plans: ShapeName[][] = isHard
    ? [
        [a, b, b],
        [a, a, c],
        [b, c, c],
        [a, b, c],
      ]
    : [
        [a, a, a],
        [a, b, b],
        [b, c, c],
        [a, b, c],
      ];
  return search('worths', 5000, () => {
    const worth = Object.fromEntries(shapes.map(shape => [shape, random.between(2, 12)]));
    if (new Set(Object.values(worth)).size < 3) return undefined;
    const sums = plans.map(plan => plan.reduce((sum, shape) => sum + worth[shape]!, 0));
    const picture: Picture = {
      type: 'worths',
      sums: plans.map((shapes, i) => ({ shapes, sum: i === 3 ? null : sums[i]! })),
    };
    return finish(random, 'whichNumberIsMissing', picture, sums[3]!, place);
  });
}
