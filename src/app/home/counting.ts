import { effect } from '@preact/signals';
import { today } from '../../base/clock';
import type { Scope } from '../../base/scope';
import { pointSources } from '../../data/score';
import { change } from '../../data/store';
import { setWinEffects } from '../../data/wins';
import { homeGames } from '../../games/frame/onward';
import { followCloud, noCloud } from '../../roadmap/model/cloud';
import { prepareRoadmap } from '../../roadmap/model/prepare';
import { pathWin } from '../../roadmap/model/progress';
import { roadmap } from '../../roadmap/model/roadmap';
import { streak } from '../../streaks/streak';
import { canSkipFromHome, wayOnFromHome } from '../../today/onward';
import { keepPlan } from '../../today/plan';

/** Joins all that counts wins, what earns points, and what a new day begins with. */
export function startCounting(scope: Scope): void {
  prepareRoadmap();
  void followCloud(scope, noCloud);
  setWinEffects([keepPlan, pathWin]);
  pointSources.value = [() => roadmap.score.value];
  homeGames.wayOn = session => wayOnFromHome(session, streak.peek().length);
  homeGames.canBeSkipped = () => canSkipFromHome(streak.value.length);
  scope.add(
    effect(() => {
      const day = today.value;
      void change(entries => keepPlan(entries, { day }));
    }),
  );
}
