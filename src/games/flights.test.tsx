// @vitest-environment happy-dom
import { render } from 'preact';
import { expect, it, vi } from 'vitest';
import type { GameId } from '../base/games';
import { buildLevel } from './levels/builders';
import { makeRequest } from './levels/makeRequest';
import { loadGame } from './loadGame';
import { playTestLevel } from './session/testSession';

// The how-to-play page covers a paused level of the same game.
it.each<[GameId, (round: never) => void]>([
  [
    'missingNumber',
    (round: { level: { missingNumberOfRound: number }; answer(number: number): void }) =>
      round.answer(round.level.missingNumberOfRound),
  ],
  [
    'numberMining',
    (round: { level: { orders: number[] }; tap(cell: number): void }) =>
      round.tap(round.level.orders.indexOf(1)),
  ],
])('pieces of %s fly on their own board', async (game, move) => {
  const definition = await loadGame(game);
  const request = makeRequest(game, { difficulty: 'easy', level: 0, round: 0, seed: 1, language: 'en-US' });
  const level = await buildLevel(game, request);
  const { Board, Tools } = definition;
  const open = async () => {
    const { session } = await playTestLevel(definition, level);
    const root = document.body.appendChild(document.createElement('div'));
    const { round } = session.rounds.open.peek()!;
    render([<Board round={round} />, Tools && <Tools round={round} />], root);
    return { round, root };
  };
  await open();
  const { round, root } = await open();
  await vi.waitFor(() => expect(root.querySelectorAll('button').length).toBeGreaterThan(0));
  await new Promise(resolve => setTimeout(resolve, 2200));
  const measured: Element[] = [];
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    measured.push(this);
    return new DOMRect(0, 0, 10, 10);
  });
  move(round as never);
  await vi.waitFor(() => expect(measured.length).toBeGreaterThan(1));
  expect(measured.filter(element => !root.contains(element))).toEqual([]);
});
