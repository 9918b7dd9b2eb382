import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openTestSession } from '../session/testSession';
import { CrackTheCodeRound } from './round';

const level = { number: '4071', duration: 1600, isBackwards: false, isInTurn: false };
const open = (code = level) =>
  openTestSession('crackTheCode', code, (session, code) => new CrackTheCodeRound(session, code));
const looks = (round: CrackTheCodeRound) =>
  [0, 1, 2, 3]
    .map(place => round.drumAt(place))
    .map(({ look, isCurrent }) => (isCurrent ? `(${look})` : look))
    .join(' ');
const type = (round: CrackTheCodeRound, digits: string) => {
  for (const digit of digits) round.type(digit);
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shows the code, then takes it from memory; a wrong one comes again', async () => {
  const { session, round } = await open();
  await vi.advanceTimersByTimeAsync(1000);
  type(round(), '4071');
  expect(looks(round())).toBe('shown shown shown shown');
  await vi.advanceTimersByTimeAsync(1600);
  expect(looks(round())).toBe('(empty) empty empty empty');
  type(round(), '40');
  round().erase();
  type(round(), '17');
  expect(looks(round())).toBe('typed typed typed (empty)');
  type(round(), '15');
  expect(looks(round())).toBe('right wrong right right');
  await vi.advanceTimersByTimeAsync(1300);
  expect([session.roundIndex.peek(), session.wrongCount, round().isShowing.peek()]).toEqual([0, 1, true]);
  await vi.advanceTimersByTimeAsync(2500);
  type(round(), '4071');
  await vi.advanceTimersByTimeAsync(700);
  expect(session.roundIndex.peek()).toBe(1);
});

it('shows again only what is still to be typed, while the clock waits', async () => {
  const { session, round } = await open();
  await vi.advanceTimersByTimeAsync(2500);
  type(round(), '40');
  expect(round().showAgain()).toBe(true);
  expect(looks(round())).toBe('typed typed shown shown');
  await vi.advanceTimersByTimeAsync(1900);
  expect(session.elapsedSeconds).toBe(2);
  expect(looks(round())).toBe('typed typed (empty) empty');
});

it('puts the next digit where the player has tapped, and then goes on to what is empty', async () => {
  const { session, round } = await open();
  await vi.advanceTimersByTimeAsync(2500);
  round().choose(2);
  type(round(), '7');
  expect(looks(round())).toBe('empty empty typed (empty)');
  type(round(), '1');
  expect(looks(round())).toBe('(empty) empty typed typed');
  type(round(), '9');
  round().choose(0);
  round().erase();
  type(round(), '40');
  await vi.advanceTimersByTimeAsync(700);
  expect(session.roundIndex.peek()).toBe(1);
});

it('shows the digits in turn, and takes them from the last to the first', async () => {
  const { session, round } = await open({ ...level, isBackwards: true, isInTurn: true });
  const seen: string[] = [];
  for (let time = 0; time < 4; time++) {
    await vi.advanceTimersByTimeAsync(401);
    seen.push(looks(round()));
  }
  expect(seen).toEqual(
    [0, 1, 2, 3].map(shown => [0, 1, 2, 3].map(place => (place === shown ? 'shown' : 'empty')).join(' ')),
  );
  await vi.advanceTimersByTimeAsync(600);
  round().choose(0);
  expect(looks(round())).toBe('empty empty empty (empty)');
  type(round(), '18');
  round().erase();
  type(round(), '704');
  await vi.advanceTimersByTimeAsync(700);
  expect(session.roundIndex.peek()).toBe(1);
});
