import type { TutorialStep } from '../session/tutorial';

/** The other cell that shows the same; nothing for what is there only once. */
export function twinOf(elements: readonly string[], cell: number): number | undefined {
  const twin = elements.findIndex((element, other) => other !== cell && element === elements[cell]);
  return twin === -1 ? undefined : twin;
}

/** For a demonstration: lights up pair after pair. `name` is the first part of the cells' keys. */
export function* showTwins(elements: readonly string[], name: string): Iterable<TutorialStep> {
  for (const cell of elements.keys()) {
    const twin = twinOf(elements, cell);
    if (twin !== undefined && cell < twin) yield { light: [`${name}${cell}`, `${name}${twin}`], wait: 800 };
  }
  yield { light: [], wait: 200 };
}
