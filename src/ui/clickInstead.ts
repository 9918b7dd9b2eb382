/**
 * Clicks a button in place of the browser, at the end of a touch. `secondTaps` ignores the browser's own click
 * if it comes all the same.
 */
export function clickInstead(event: TouchEvent, { clientX, clientY }: Touch, button: Element): void {
  if (event.cancelable) event.preventDefault();
  const options = { clientX, clientY, bubbles: true, cancelable: true, detail: 1 };
  button.dispatchEvent(new MouseEvent('click', options));
}
