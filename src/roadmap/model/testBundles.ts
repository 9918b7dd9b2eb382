import { listOf } from '../../base/read';
import type { TestType } from '../../config/names';
import { roadmapParams } from '../../config/roadmap';
import { type Entries, type Read, stored, within } from '../../data/store';
import type { Win } from '../../data/wins';
import { type RoadmapBundleModel, readBundle } from './bundle';
import {
  bundleAt,
  bundlesBetween,
  currentBundle,
  currentBundleIndex,
  putBundle,
  roadmapTotalBundleCount,
} from './entries';
import { finishBundle, openNextBundle, type PathStep } from './progress';

/** Handed in by the tests. Without questions the path has no parts of tests. */
export const testFacts = {
  questionCount: (_test: string): number => 0,
  isTaken: (_test: TestType): boolean => false,
};

const questionsPerPart = 5;

/** How many stops a whole test takes. */
export const testBundlePartCount = (test: string): number =>
  Math.floor(testFacts.questionCount(test) / questionsPerPart);

/** The stops whose places parts of tests have taken. */
const exchangedGameBundles = stored<readonly RoadmapBundleModel[]>(
  'roadmapInfoBox',
  'exchangedGameBundlesKey',
  [],
  listOf(readBundle),
);

type Part = Pick<RoadmapBundleModel, 'testBundleType' | 'bundleTypeIndex' | 'testQuestionIndices'>;

const testBundles = (read: Read, from = 0) =>
  bundlesBetween(read, from, read(roadmapTotalBundleCount)).filter(bundle => bundle.testBundleType !== null);

export const hasTests = (read: Read): boolean =>
  roadmapParams.value.testBundleParams.tests.some(test => test.isActive) ||
  read(exchangedGameBundles).length > 0;

/** Places parts of tests while there are none, and later takes out those that are switched off. */
export function arrangeTests(entries: Entries): void {
  const read = within(entries);
  if (testBundles(read).length === 0) {
    for (const [index, part] of plannedParts(read)) place(entries, index, part);
    return;
  }
  const { tests } = roadmapParams.value.testBundleParams;
  const off = tests.filter(test => !test.isActive).map(({ test }): string => test);
  for (const bundle of testBundles(read, read(currentBundleIndex))) {
    if (off.includes(bundle.testBundleType!)) bringGamesBack(entries, bundle);
  }
}

function plannedParts(read: Read): [index: number, Part][] {
  const current = read(currentBundleIndex);
  const parts: [number, Part][] = [];
  let next = 0;
  const tests = roadmapParams.value.testBundleParams.tests
    .filter(test => test.isActive && test.startIndex > 0 && test.frequency > 0)
    .filter(({ test }) => !testFacts.isTaken(test))
    .toSorted((a, b) => a.startIndex - b.startIndex);
  for (const { test, startIndex, frequency } of tests) {
    const count = testBundlePartCount(test);
    const isBehind = parts.length === 0 && startIndex < current;
    // One test after the other.
    const start = Math.max(isBehind ? startIndex + current : startIndex, next);
    for (let i = 0; i < count; i++) {
      const end = i < count - 1 ? (i + 1) * questionsPerPart : testFacts.questionCount(test);
      const questions = Array.from(
        { length: end - i * questionsPerPart },
        (_, q) => i * questionsPerPart + q,
      );
      parts.push([
        start + i * frequency,
        { testBundleType: test, bundleTypeIndex: i + 1, testQuestionIndices: questions },
      ]);
    }
    if (count > 0) next = start + count * frequency;
  }
  return parts.filter(([index]) => index < read(roadmapTotalBundleCount));
}

function place(entries: Entries, index: number, part: Part): void {
  const bundle = bundleAt(within(entries), index);
  if (!bundle) return;
  entries.set(exchangedGameBundles, [...entries.get(exchangedGameBundles), bundle]);
  putBundle(entries, {
    ...bundle,
    id: `${part.testBundleType}_${part.bundleTypeIndex}_${index}`,
    games: [],
    completedGames: [],
    bundleTypeEnum: 'agileMind',
    testBundleType: part.testBundleType,
    bundleTypeIndex: part.bundleTypeIndex,
    testQuestionIndices: part.testQuestionIndices,
  });
}

function bringGamesBack(entries: Entries, { bundleGlobalIndex: index }: RoadmapBundleModel): void {
  const exchanged = entries.get(exchangedGameBundles);
  const bundle = exchanged.find(other => other.bundleGlobalIndex === index);
  if (!bundle) return;
  putBundle(entries, bundle);
  entries.set(
    exchangedGameBundles,
    exchanged.filter(other => other !== bundle),
  );
}

/** Takes all tests off the path that is still to come. The next start arranges them anew. */
export function clearTests(entries: Entries): void {
  const read = within(entries);
  for (const bundle of testBundles(read, read(currentBundleIndex))) bringGamesBack(entries, bundle);
}

/** Takes the parts of a test off the path from a place on. Other tests move up. */
export function dropTest(entries: Entries, test: string, from: number): void {
  const later = testBundles(within(entries), from);
  moveUp(
    entries,
    later,
    later.filter(bundle => bundle.testBundleType !== test),
  );
}

/** Takes the parts off the path whose questions were answered elsewhere. Those that follow move up. */
export function dropAnsweredParts(
  entries: Entries,
  test: string,
  answers: Readonly<Record<number, number>>,
): void {
  if (entries.get(exchangedGameBundles).length === 0) return;
  const read = within(entries);
  const parts = testBundles(read, read(currentBundleIndex)).filter(bundle => bundle.testBundleType === test);
  const isOpen = ({ testQuestionIndices: questions }: RoadmapBundleModel) =>
    !questions?.every(question => question in answers);
  moveUp(entries, parts, parts.filter(isOpen));
}

/** Leaves only some of the parts, in the first places of all. The other places get their games back. */
function moveUp(
  entries: Entries,
  parts: readonly RoadmapBundleModel[],
  left: readonly RoadmapBundleModel[],
): void {
  if (left.length === parts.length) return;
  for (const bundle of parts) bringGamesBack(entries, bundle);
  left.forEach((part, i) => {
    place(entries, parts[i]!.bundleGlobalIndex, part);
  });
}

/** A part of a test counts once, for the stop that the player stands at. */
export function testBundleWin(entries: Entries, { testBundle, day }: Win): PathStep | undefined {
  const bundle = currentBundle(within(entries));
  return testBundle && bundle?.id === testBundle ? finishBundle(entries, bundle, day) : undefined;
}

/** The player would rather go on without this test. */
export function skipTestBundle(entries: Entries): PathStep | undefined {
  const bundle = currentBundle(within(entries));
  if (!bundle?.testBundleType) return undefined;
  dropTest(entries, bundle.testBundleType, bundle.bundleGlobalIndex + 1);
  return openNextBundle(entries, bundle);
}
