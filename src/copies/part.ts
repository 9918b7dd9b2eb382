import type { Day } from '../base/clock';
import type { Reader } from '../base/read';
import type { Entries, Read } from '../data/store';

/**
 * What one feature has in a copy. Joined with any other, in whatever order and however often, it comes to the same:
 * devices that take over from each other end alike, and none of them ever has less than before. Anybody can write a copy,
 * so what it claims counts only as far as it can be true.
 */
export interface CopyPart<T> {
  /** Picks what goes along, value by value. Whatever else the entries hold stays here. */
  write(read: Read, day: Day): T | undefined;
  read: Reader<T>;
  /** Adds to the entries what only the copy has. */
  join(entries: Entries, theirs: T, day: Day): void;
}
