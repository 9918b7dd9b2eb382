import { effect } from '@preact/signals';
import { asBoolean } from '../../base/read';
import type { Scope } from '../../base/scope';
import { change, type Entries, live, stored, within } from '../../data/store';
import { recordError } from '../../monitoring/log';
import type { RoadmapBundleModel } from './bundle';
import { bundleAt, bundlesBetween, currentBundleIndex, putBundle, segmentStartIndex } from './entries';
import { islandPlacementFor } from './places';
import { isComplete } from './rules';

export interface RoadmapCopy {
  readonly bundles: readonly RoadmapBundleModel[];
  readonly currentBundleIndex: number;
}

/** Where the path outlives this device. */
export interface RoadmapCloud {
  /** Nothing where nothing was ever kept. Rejects when that can't be told, such as offline. */
  load(): Promise<RoadmapCopy | undefined>;
  /** Adds to what is kept: these bundles take the place of those with the same index. */
  save(changed: RoadmapCopy): Promise<void>;
}

/** Stands in until there is a cloud: the path lives on this device alone. */
export const noCloud: RoadmapCloud = {
  load: () => Promise.resolve(undefined),
  save: () => Promise.resolve(),
};

const isRestored = stored('roadmapInfoBox', 'isRestoredFromCloud', false, asBoolean);

/** Brings the path back on a new device, then keeps the copy up to date. Nothing waits for it. */
export async function followCloud(scope: Scope, cloud: RoadmapCloud): Promise<void> {
  try {
    if (!isRestored.peek()) {
      const copy = await scope.hold(cloud.load());
      await change(entries => restore(entries, copy));
    }
  } catch (error) {
    // The next start tries again. Until then nothing may take the place of what is kept there.
    recordError(error, 'roadmap cloud');
    return;
  }
  scope.add(
    effect(() => {
      const index = currentBundleIndex.value;
      const bundles = bundlesBetween(live, Math.max(0, index - 1), index + 1);
      cloud.save({ bundles, currentBundleIndex: index }).catch(error => recordError(error, 'roadmap cloud'));
    }),
  );
}

/** What was played here in the meantime stays. */
function restore(entries: Entries, copy: RoadmapCopy | undefined): void {
  const read = within(entries);
  if (read(isRestored)) return;
  entries.set(isRestored, true);
  for (const bundle of copy?.bundles ?? []) {
    const index = bundle.bundleGlobalIndex;
    const own = bundleAt(read, index);
    if (own && !isComplete(own)) {
      putBundle(entries, { ...bundle, ...islandPlacementFor(index, read(segmentStartIndex)) });
    }
  }
  const reached = copy?.currentBundleIndex ?? 0;
  if (reached > read(currentBundleIndex) && bundleAt(read, reached)) entries.set(currentBundleIndex, reached);
}
