import type { ComponentChildren } from 'preact';
import { markupOf } from './markup';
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
  const file = markupOf(
    <svg xmlns="http://www.w3.org/2000/svg" viewBox={viewBox} style={colours} aria-hidden="true">
      {draw()}
    </svg>,
  );
  // Written out, it is drawn in the same frame. A file of the browser's would have to be fetched.
  const address = `data:image/svg+xml,${file.replace(/[#%]/g, encodeURIComponent)}`;
  addresses.set(key, address);
  return address;
}
