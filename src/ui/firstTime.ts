import { asBoolean } from '../base/read';
import { type Box, stored } from '../data/store';

/** True when asked for the first time, and never again: for what is shown once. */
export function firstTime(box: Box, key: string): boolean {
  const seen = stored(box, key, false, asBoolean);
  if (seen.peek()) return false;
  seen.set(true);
  return true;
}
