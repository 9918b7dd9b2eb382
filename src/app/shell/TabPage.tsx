import type { NavbarTab } from '../../config/names';
import { type TextKey, t } from '../../data/texts';
import { hasRoadmap } from '../../roadmap/model/rules';
import { TabScreenHeader } from '../../ui/TabScreenHeader';
import { type Load, LoadedView } from '../LoadedView';
import { ComingSoon } from './ComingSoon';
import { loadRoadmapHome } from './firstTab';
import css from './TabPage.module.css';

const headers: Record<NavbarTab, TextKey> = {
  today: 'homeScreenTitle',
  games: 'gamesScreenHeader',
  tests: 'testsScreenHeader',
  progress: 'progressScreenHeader',
  leaderboard: 'leaderboardTitle',
};

/** What stands under the headers of the tabs that are built. */
const contents: Partial<Record<NavbarTab, Load<object>>> = {
  games: () => import('../../games/browse/GamesTab'),
  progress: () => import('../../progress/ProgressTab'),
};

const loadTodayTab: Load<object> = () => import('../../today/screen/TodayTab');

export function TabPage({ tab }: { tab: NavbarTab }) {
  if (tab === 'today' && hasRoadmap()) {
    return (
      <LoadedView name="tab today" load={loadRoadmapHome}>
        {RoadmapHome => <RoadmapHome />}
      </LoadedView>
    );
  }
  if (tab === 'today') {
    return (
      <LoadedView name="tab today" load={loadTodayTab}>
        {TodayTab => <TodayTab />}
      </LoadedView>
    );
  }
  const load = contents[tab];
  return (
    <div class={css.page}>
      <TabScreenHeader title={t(headers[tab])} page={tab} />
      {load ? (
        <LoadedView name={`tab ${tab}`} load={load}>
          {Content => <Content />}
        </LoadedView>
      ) : (
        <ComingSoon tab={tab} />
      )}
    </div>
  );
}
