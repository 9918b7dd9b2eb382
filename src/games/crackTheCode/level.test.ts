import { expect, it } from 'vitest';
import { prove } from '../../../tools/prove/crackTheCode';
import { repetition, symmetry } from './level';

it('gives codes of the wanted length that never come twice in a level', () => {
  expect(prove(60).failures).toEqual([]);
});

it.each([
  ['1234', 0, 0],
  ['1123', 0.5, 0],
  ['7777', 1, 0],
  ['1221', 1, 1],
  ['123321', 1, 1.5],
])('measures how easily %s is kept in mind', (code, repeated, mirrored) => {
  expect([repetition(code), symmetry(code)]).toEqual([repeated, mirrored]);
});
