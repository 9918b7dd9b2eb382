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
