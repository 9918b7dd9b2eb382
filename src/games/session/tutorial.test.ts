import { signal } from '@preact/signals';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Scope } from '../../base/scope';
import { TutorialRunner } from './tutorial';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it.each([16, 90])('draws strokes in the same time if a frame takes %i ms', async frame => {
  vi.stubGlobal('requestAnimationFrame', (draw: FrameRequestCallback) =>
    setTimeout(() => draw(performance.now()), frame),
  );
  vi.stubGlobal('cancelAnimationFrame', clearTimeout);
  const isThere = signal(false);
  const parts: number[] = [];
  function* script() {
    yield { after: () => isThere.value, stroke: { time: 1000, draw: (part: number) => parts.push(part) } };
  }
  const tutorial = new TutorialRunner();
  const isOver = vi.fn();
  void tutorial.run(script(), new Scope()).then(isOver);
  await vi.advanceTimersByTimeAsync(5000);
  expect(parts).toEqual([]);
  isThere.value = true;
  await vi.advanceTimersByTimeAsync(900);
  expect(parts.at(-1)).toBeGreaterThan(0.75);
  expect(isOver).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(200);
  expect([parts.at(-1), isOver.mock.calls.length]).toEqual([1, 1]);
});
