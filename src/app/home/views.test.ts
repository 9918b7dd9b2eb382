// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { Scope } from '../../base/scope';
import { applyDocument } from '../../config/document';
import { monitoringLog } from '../../monitoring/log';
import { pop, popUntil, push, startNavigator } from '../../navigation/navigator';
import { logPathStep, takeFinishedBundle } from '../../roadmap/model/bundleEvents';
import { jumpToBundle } from '../../roadmap/model/jump';
import { prepareRoadmap } from '../../roadmap/model/prepare';
import { roadmap } from '../../roadmap/model/roadmap';
import { followHomeViews } from './views';

it('logs a view of home only if the user stays there', async () => {
  monitoringLog.isEnabled.value = true;
  const views = async () => {
    await null;
    return monitoringLog.entries.value.filter(entry => entry.kind === 'event' && entry.name === 'view_home')
      .length;
  };
  startNavigator({ first: '/tabbar', accepts: () => true, closeTopLayer: () => false });
  followHomeViews(new Scope());
  expect(await views()).toBe(1);
  void push('/gameIntro');
  popUntil('/tabbar');
  void push('/sudoku');
  expect(await views()).toBe(1);
  pop();
  expect(await views()).toBe(2);
});

it('describes a completed stop in the first view of home after it', () => {
  prepareRoadmap();
  const finished = roadmap.current.peek()!;
  const game = finished.games[1]!;
  const step = { finished, opened: undefined, vimzo: null, island: null };
  logPathStep(step, { game, time: 0, day: '2026-03-14', source: 'roadmap' });
  expect(takeFinishedBundle()).toMatchObject({ bundleIndex: 0, levelIndex: 1, isStreakBundle: false });
  expect(takeFinishedBundle()).toBeUndefined();
});

it('lists no games if the current stop has a test', async () => {
  const tests = [{ test: 'basicIq', startIndex: 1, frequency: 1, isActive: true }];
  applyDocument({ roadmapParams: { testBundleParams: { tests } } });
  prepareRoadmap();
  await jumpToBundle(1);
  monitoringLog.entries.value = [];
  followHomeViews(new Scope());
  await null;
  const view = monitoringLog.entries.value.find(
    entry => entry.kind === 'event' && entry.name === 'view_home',
  );
  expect(view).toMatchObject({ params: { bundleName: 'BasicIQ_1', bundleGames: '', bundleType: 'tests' } });
});
