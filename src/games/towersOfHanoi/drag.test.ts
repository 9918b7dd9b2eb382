import { afterEach, beforeEach, expect, it } from 'vitest';
import { endGameClock, openTestSession, startGameClock } from '../session/testSession';
import { RingDrag } from './drag';
import { middleOf } from './layout';
import { HanoiRound } from './round';

beforeEach(startGameClock);
afterEach(endGameClock);

const start = [[4, 2], [3], [1]];

/** `from` and `to` are rods. The finger moves by `distance`, by default from one to the other. */
interface Touch {
  from: number;
  to?: number;
  distance?: number;
  isCancelled?: boolean;
}

it.each<[name: string, touches: Touch[], rods: number[][], raised: number]>([
  ['a ring dragged to another rod', [{ from: 0, to: 1 }], [[4], [3, 2], [1]], -1],
  ['a ring dragged onto a smaller one', [{ from: 0, to: 2 }], start, -1],
  ['a ring dragged up and dropped on its rod', [{ from: 0, distance: 60 }], start, -1],
  ['a tap', [{ from: 0, distance: 0 }], start, 0],
  ['an unsteady tap', [{ from: 0, distance: 15 }], start, 0],
  [
    'two unsteady taps',
    [
      { from: 0, distance: 15 },
      { from: 1, distance: 15 },
    ],
    [[4], [3, 2], [1]],
    -1,
  ],
  [
    'two unsteady taps on one rod',
    [
      { from: 0, distance: 15 },
      { from: 0, distance: 15 },
    ],
    start,
    -1,
  ],
  [
    'a raised ring that is dragged',
    [
      { from: 0, distance: 0 },
      { from: 0, to: 1 },
    ],
    [[4], [3, 2], [1]],
    -1,
  ],
  [
    'a ring dragged while another is raised',
    [
      { from: 0, distance: 0 },
      { from: 2, to: 1 },
    ],
    [[4, 2], [3, 1], []],
    -1,
  ],
  ['a drag that is cancelled', [{ from: 0, to: 1, isCancelled: true }], start, -1],
  [
    'a drag from an empty rod',
    [
      { from: 2, to: 1 },
      { from: 2, to: 0 },
    ],
    [[4, 2], [3, 1], []],
    -1,
  ],
])('handles %s', async (_, touches, rods, raised) => {
  const { round } = await openTestSession(
    'towersOfHanoi',
    { rods: start },
    (session, level) => new HanoiRound(session, level),
  );
  const drag = new RingDrag(round());
  for (const { from, to = from, distance = 0, isCancelled } of touches) {
    const [x, y] = [middleOf(from), 100];
    drag.touch({ x, y });
    // As in `followPointer`, small movements are reported, too.
    for (const part of [0.1, 0.5, 1]) drag.move({ x: x + part * (middleOf(to) - x), y: y + part * distance });
    if (isCancelled) drag.cancel();
    else drag.lift();
  }
  expect([round().rods.value, round().raised.value]).toEqual([rods, raised]);
  expect([drag.held.value, drag.touched.value]).toEqual([undefined, -1]);
});
