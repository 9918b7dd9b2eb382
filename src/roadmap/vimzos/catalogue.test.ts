import { expect, it } from 'vitest';
import { companionsOf, homeOf, vimzoOf } from './catalogue';

it('gives each form of the path its own family', () => {
  expect([vimzoOf('vimzoType6', true), vimzoOf('vimzoType6', false)]).toEqual(['tribe', 'juggler']);
  expect([vimzoOf('vimzoType45', true), vimzoOf('vimzoType45', false)]).toEqual(['rocketRider', undefined]);
});

it('knows where on the islands a Vimzo is won, and with whom', () => {
  expect(homeOf('vimzoType27')).toEqual({ island: 'coralReefs', scene: 1 });
  expect(companionsOf('vimzoType27').map(type => vimzoOf(type, true))).toEqual([
    'snorkel',
    'pearl',
    'jelly',
    'mermaid',
    'coralKing',
  ]);
});
