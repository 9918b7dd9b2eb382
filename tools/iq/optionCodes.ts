import type { Value } from './features';

/**
 * Six equals, by the number of features that tell them apart: each could be the right one, and none has more in
 * common with the rest.
 */
export const optionCodes: Record<number, number[][]> = {
  2: [0, 1].flatMap(a => [0, 1, 2].map(b => [a, b])),
  3: [
    [0, 0, 1],
    [0, 1, 1],
    [0, 1, 0],
    [1, 1, 0],
    [1, 0, 0],
    [1, 0, 1],
  ],
};

/**
 * Whether the right option is little (0), middling (1) or much (2) like the picture, compared with the others. The
 * thing to do is to draw it beforehand: who takes the least or most familiar one then gains nothing.
 */
export function familiarity(
  choices: readonly (readonly Value[])[],
  right: number,
  seen: readonly (readonly Value[])[],
) {
  const marks = choices.map(choice =>
    choice.reduce<number>((sum, value, j) => sum + seen[j]!.filter(other => other === value).length, 0),
  );
  const own = marks[right]!;
  const rank = marks.filter(mark => mark < own).length + (marks.filter(mark => mark === own).length - 1) / 2;
  return Math.floor((rank / 5) * 2.999);
}
