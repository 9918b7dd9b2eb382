import { expect, it } from 'vitest';
import { prove } from '../../../tools/prove/mathClass';

it('judges every sum rightly, and whoever always says the same makes mistakes', () => {
  expect(prove(20).failures).toEqual([]);
});
