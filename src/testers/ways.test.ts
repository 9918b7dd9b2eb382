import { expect, it } from 'vitest';
import { shakeCounter } from './ways';

it.each([
  ['three strong shakes', [0, 250, 500], 9, 1],
  ['a single stroke, felt many times', [0, 16, 32, 48, 64], 9, 0],
  ['two and two with a rest between', [0, 250, 1400, 1650], 9, 0],
  ['a walk', [0, 250, 500, 750], 4, 0],
  ['six in a row', [0, 250, 500, 750, 1000, 1250], 9, 2],
])('%s', (_name, times, strength, openings) => {
  const isShaken = shakeCounter();
  expect(times.filter(time => isShaken(strength, time))).toHaveLength(openings);
});
