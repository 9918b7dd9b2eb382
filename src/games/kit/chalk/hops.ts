export interface Way {
  /** The numbers that it touches, from the first to the result. */
  stops: readonly number[];
  /** It counts how often the last number fits in the first. */
  isCount: boolean;
}

/** More hops than these explain nothing. */
const most = 10;

/**
 * How a sum such as "14 - 7 = 5" is done on a number line: over the next full ten, or in equal hops. Undefined for
 * sums that take more than one step.
 */
export function wayOf(question: string): Way | undefined {
  const [, first, sign, second] = /^(\d+) ([-+x/]) (\d+) =/.exec(question) ?? [];
  const [a, b] = [Number(first), Number(second)];
  const isCount = sign === '/';
  const stops = sign === '+' ? steps(a, b, 1) : sign === '-' ? steps(a, b, -1) : [];
  if (sign === 'x') stops.push(...multiples(Math.max(a, b), Math.min(a, b)));
  if (isCount) stops.push(...multiples(b, a / b));
  return stops.length > 1 && stops.length <= most + 1 ? { stops, isCount } : undefined;
}

const multiples = (of: number, count: number) => Array.from({ length: count + 1 }, (_, i) => i * of);

/** Tens first, then to the next full ten, then the rest. */
function steps(start: number, change: number, direction: 1 | -1): number[] {
  const rest = change % 10;
  const stops = [start];
  const go = (by: number) => by > 0 && stops.push(stops.at(-1)! + direction * by);
  go(change - rest);
  const ones = stops.at(-1)! % 10;
  const toTen = direction > 0 ? (10 - ones) % 10 : ones;
  if (toTen > 0 && toTen < rest) {
    go(toTen);
    go(rest - toTen);
  } else go(rest);
  return stops;
}
