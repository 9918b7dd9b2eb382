import { expect, it } from 'vitest';
import type { VimzoType } from '../model/bundle';
import { companionsOf, homeOf, vimzoOf } from './catalogue';

it('gives each form of the path its own family', () => {
  const both = (type: VimzoType) => [true, false].map(onIslands => vimzoOf({ type, onIslands }));
  expect(both('vimzoType6')).toEqual(['tribe', 'juggler']);
  expect(both('vimzoType45')).toEqual(['rocketRider', undefined]);
});

it('knows where on the islands a Vimzo is won, and with whom', () => {
  expect(homeOf('vimzoType27')).toEqual({ island: 'coralReefs', scene: 1 });
  expect(companionsOf('vimzoType27').map(type => vimzoOf({ type, onIslands: true }))).toEqual([
    'snorkel',
    'pearl',
    'jelly',
    'mermaid',
    'coralKing',
  ]);
});
