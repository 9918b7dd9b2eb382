import { expect, test } from 'vitest';
import { isVersionBelow } from './version';

test.each([
  ['2.2.0', '2.1.10', false],
  ['2.1.9', '2.1.10', true],
  ['2.10', '2.1.5', false],
  ['2.2', '2.2.0', false],
  ['2.2', '2.2.1', true],
  ['2.2.0', 'newest', false],
  ['', '2.2.0', false],
])('version %s is below %s: %s', (version, other, expected) => {
  expect(isVersionBelow(version, other)).toBe(expected);
});
