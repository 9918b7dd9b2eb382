import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import pictures from '../../src/games/drawOneLine/pictures.json';
import { findFaults } from './prove';

test.each(pictures.v1)('%s can be played', name => {
  const data = readFileSync(`public/assets/data/drawOneLine/${name}.json`, 'utf8');
  expect(findFaults(JSON.parse(data))).toEqual([]);
});
