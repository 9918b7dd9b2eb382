import { expect, it } from 'vitest';
import { testTypes } from '../../config/names';
import { testSections } from './sections';

it('every test can be found on the tests page', () => {
  expect(new Set(testSections().flatMap(({ tests }) => tests))).toEqual(new Set(testTypes));
});
