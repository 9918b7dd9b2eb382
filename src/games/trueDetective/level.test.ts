import { expect, it } from 'vitest';
import { prove } from '../../../tools/prove/trueDetective';

it('has exactly the wanted single objects, and only shadows that can be recognised', () => {
  expect(prove(60).failures).toEqual([]);
});
