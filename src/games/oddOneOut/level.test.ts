import { expect, it } from 'vitest';
import { prove } from '../../../tools/prove/oddOneOut';

it('has one guest alone, whom neither the person nor the snack gives away', () => {
  expect(prove(60).failures).toEqual([]);
});
