import { asNumber, listOf, oneOf } from '../base/read';
import { type TestType, testTypes } from '../config/names';
import { roadmapParams } from '../config/roadmap';
import { change, stored } from '../data/store';
import { roadmap } from '../roadmap/model/roadmap';
import { testStatus } from './model/store';

/** The tests that the path has offered. It does so once for each. */
const shownModalTests = stored<readonly TestType[]>(
  'userInfoBox',
  'shownModalTests',
  [],
  listOf(oneOf(testTypes)),
);
/** The stop at which it did so the last time: there it doesn't ask again. */
const lastStop = stored('userInfoBox', 'lastModalTestBundle', -1, asNumber);

/** The test that the path offers at the player's stop, before its first game. Follows like a signal. */
export function offeredTest(): TestType | undefined {
  const bundle = roadmap.current.value;
  if (!bundle || bundle.completedGames.length > 0 || bundle.bundleGlobalIndex === lastStop.value)
    return undefined;
  const offers = roadmapParams.value.modalTests.toSorted((a, b) => a.globalIndex - b.globalIndex);
  const first = offers.findIndex(({ globalIndex }) => globalIndex === bundle.bundleGlobalIndex);
  if (first < 0) return undefined;
  return offers
    .slice(first)
    .map(({ test }) => oneOf(testTypes)(test))
    .find(test => test && !testStatus.value[test] && !shownModalTests.value.includes(test));
}

export function markOffered(test: TestType): void {
  const stop = roadmap.currentIndex.peek();
  void change(entries => {
    entries.set(shownModalTests, [...new Set([...entries.get(shownModalTests), test])]);
    entries.set(lastStop, stop);
  });
}
