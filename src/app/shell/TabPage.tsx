import type { NavbarTab } from '../../config/names';
import { type TextKey, t } from '../../data/texts';
import { TabScreenHeader } from '../../ui/TabScreenHeader';
import { type Load, LoadedView } from '../LoadedView';
import { ComingSoon } from './ComingSoon';
import { loadRoadmapHome } from './firstTab';
import css from './TabPage.module.css';
import { homeMode } from './tabBar';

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
};

export function TabPage({ tab }: { tab: NavbarTab }) {
  if (tab === 'today' && homeMode.value === 'path') {
    return (
      <LoadedView name="tab today" load={loadRoadmapHome}>
        {RoadmapHome => <RoadmapHome />}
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
