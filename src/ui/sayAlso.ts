let count = 0;

/** Has who listens hear the words of `part` along with the element, unless it says something else already. */
export function sayAlso(
  element: HTMLElement,
  attribute: 'aria-labelledby' | 'aria-describedby',
  part: Element | null,
): void {
  if (!part || element.hasAttribute(attribute)) return;
  part.id ||= `words-${++count}`;
  element.setAttribute(attribute, part.id);
}
