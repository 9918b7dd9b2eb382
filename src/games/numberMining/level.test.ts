import { expect, it } from 'vitest';
import { prove } from '../../../tools/prove/numberMining';

it('has every number from 1 on once, by itself or as a sum', () => {
  expect(prove(30).failures).toEqual([]);
});
