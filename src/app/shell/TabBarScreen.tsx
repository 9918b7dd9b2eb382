import { useEffect, useRef, useState } from 'preact/hooks';
import type { NavbarTab } from '../../config/names';
import { t } from '../../data/texts';
import { selectedTab, tabs } from '../../platform/tabs';
import { Tooltip } from '../../ui/Tooltip';
import { useScope } from '../../ui/useScope';
import { BottomTabBar } from './BottomTabBar';
import css from './TabBarScreen.module.css';
import { TabPage } from './TabPage';
import {
  dismissTabTooltips,
  isTabDisabled,
  leaderboardDisabledTooltipVisible,
  leaderboardLiveTooltipVisible,
  onLiveTooltipTapped,
  onVimzodokuTooltipTapped,
  startTabBar,
  vimzodokuTooltipVisible,
} from './tabBar';

/** The home screen: a page for each tab, which keeps its state while others are looked at. */
export default function TabBarScreen() {
  const scope = useScope();
  const pages = useRef<HTMLElement>(null);
  useEffect(() => {
    startTabBar(scope);
    // A tap beside a tooltip closes it. It has its keyboard way in the tab that it belongs to.
    scope.listen(pages.current!, 'click', () => dismissTabTooltips());
  }, []);
  const gamesTab = useRef<HTMLButtonElement>(null);
  const leaderboardTab = useRef<HTMLButtonElement>(null);
  const anchors = { games: gamesTab, leaderboard: leaderboardTab };

  return (
    <div class={css.screen} data-testid="tabBarScreen">
      <main ref={pages} class={css.pages}>
        {tabs.value.map(tab => (
          <KeptTab key={tab} tab={tab} />
        ))}
      </main>
      <BottomTabBar anchors={anchors} />
      <Tooltip
        anchor={gamesTab}
        shown={vimzodokuTooltipVisible}
        title={t('vimzodokuTooltipTitle')}
        onClick={onVimzodokuTooltipTapped}
        testId="TabbarScreen_VimzodokuTooltipKey"
      >
        {t('vimzodokuTooltipDescription')}
      </Tooltip>
      <Tooltip
        anchor={leaderboardTab}
        shown={leaderboardLiveTooltipVisible}
        title={t('leaderboardLiveTooltipTitle')}
        onClick={onLiveTooltipTapped}
        testId="TabbarScreen_LeaderboardEnabledTooltipKey"
      >
        {t('leaderboardLiveTooltipSubtitle')}
      </Tooltip>
      <Tooltip
        anchor={leaderboardTab}
        shown={leaderboardDisabledTooltipVisible}
        title={t('leaderboardTooltipTitle')}
        testId="TabbarScreen_LeaderboardDisabledTooltipKey"
      >
        {t('leaderboardTooltipSubtitle')}
      </Tooltip>
    </div>
  );
}

/** A tab's page is built when it is first looked at and stays from then on. */
function KeptTab({ tab }: { tab: NavbarTab }) {
  const isSelected = selectedTab.value === tab;
  const [isBuilt, setBuilt] = useState(isSelected);
  if (isSelected && !isBuilt) setBuilt(true);
  if (!isBuilt || isTabDisabled(tab)) return null;
  return (
    <section class={css.tab} data-selected={isSelected} inert={!isSelected} data-testid={`tab-${tab}`}>
      <TabPage tab={tab} />
    </section>
  );
}
