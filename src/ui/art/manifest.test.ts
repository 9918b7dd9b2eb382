import { expect, test } from 'vitest';
import { gameIds } from '../../base/games';
import { findAsset } from './manifest';

test('stored paths lead to the drawings of every game', () => {
  for (const game of gameIds) {
    const name = game.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`);
    for (const file of [`${name}_icon`, `game_intro_${name}_icon`, `${name}_bg`, `${name}_bg_tablet`]) {
      expect(findAsset(`assets/images/${file}.webp`), file).toBeTypeOf('function');
    }
  }
  expect(findAsset('assets/images/constructor.webp')).toBeUndefined();
});
