import { type ComponentChildren, render } from 'preact';
import type { Colours } from './palettes';

const addresses = new Map<string, string>();

/**
 * The address of a drawing as a picture, made once for each key. A browser lays out and paints one picture much
 * faster than the hundreds of shapes that it is made of.
 */
export function pictureAddress(
  key: string,
  viewBox: string,
  colours: Colours,
  draw: () => ComponentChildren,
): string {
  const known = addresses.get(key);
  if (known) return known;
  const root = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  root.setAttribute('viewBox', viewBox);
  for (const [name, colour] of Object.entries(colours)) root.style.setProperty(name, colour!);
  render(draw(), root);
  const file = new Blob([new XMLSerializer().serializeToString(root)], { type: 'image/svg+xml' });
  const address = URL.createObjectURL(file);
  addresses.set(key, address);
  return address;
}
