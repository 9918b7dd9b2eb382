import type { Random } from '../../base/random';

/** Maximum number to add or subtract, to keep calculations easy. */
const maxChange = 5;

/** Texts for the numbers of a board. Those in `summed` become a sum, such as 12+5. Must not contain 1. */
export const labelNumbers = (
  numbers: readonly number[],
  summed: readonly number[],
  random: Random,
): string[] => numbers.map(number => (summed.includes(number) ? sumFor(number, random) : String(number)));

function sumFor(number: number, random: Random): string {
  const change = random.between(1, Math.min(number - 1, maxChange));
  return random.int(2) ? `${number - change}+${change}` : `${number + change}-${change}`;
}
