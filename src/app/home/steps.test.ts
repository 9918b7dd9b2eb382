// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { applyDocument } from '../../config/document';
import { change } from '../../data/store';
import { currentRoute, pop, startNavigator } from '../../navigation/navigator';
import { completedSegmentIndex } from '../../roadmap/model/entries';
import { jumpToBundle } from '../../roadmap/model/jump';
import { prepareRoadmap } from '../../roadmap/model/prepare';
import { finishBundle } from '../../roadmap/model/progress';
import { roadmap } from '../../roadmap/model/roadmap';
import { firstIslands } from './steps';

const map = '/roadmapSegmentSelectionWithAnimation';
const lay = (version: 'oneline' | 'segments') => {
  applyDocument({ roadmapParams: { version } });
  prepareRoadmap();
};
const visit = () => {
  if (firstIslands.isDue()) void firstIslands.open();
  const shown = currentRoute.peek();
  if (shown !== '/tabbar') pop();
  return shown;
};

it('shows the island map when islands are added, and completes none on the one-line path', async () => {
  startNavigator({ first: '/tabbar', accepts: () => true, closeTopLayer: () => false });
  lay('oneline');
  expect(visit()).toBe('/tabbar');
  await jumpToBundle(3);
  lay('segments');
  expect([visit(), visit()]).toEqual([map, '/tabbar']);

  const winNext = async (stop: number) => {
    await jumpToBundle(stop);
    return change(entries => finishBundle(entries, roadmap.current.peek()!, '2027-05-12').island);
  };
  expect(await winNext(23)).toBe(0);
  completedSegmentIndex.set(undefined);
  lay('oneline');
  expect(await winNext(44)).toBeNull();
  expect(completedSegmentIndex.peek()).toBeUndefined();
});
