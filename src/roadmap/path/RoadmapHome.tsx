import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { asCount } from '../../base/read';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../platform/events';
import { isAvailable, push } from '../../platform/navigator';
import { StreakChip } from '../../streaks/StreakChip';
import { Icon } from '../../ui/art/icons/Icon';
import { IconButton } from '../../ui/IconButton';
import { TabScreenHeader } from '../../ui/TabScreenHeader';
import { skyOf } from '../art/palettes';
import { type SegmentType, segmentTypes } from '../model/bundle';
import { roadmap } from '../model/roadmap';
import { Nearness, NearnessContext } from './nearness';
import { Path } from './Path';
import pathCss from './Path.module.css';
import { PathTips } from './PathTips';
import { PlayingPiece } from './PlayingPiece';
import css from './RoadmapHome.module.css';
import { Sky } from './Sky';
import { glideTo, jumpTo } from './scrolling';
import { stretchesOf } from './stretches';
import { OpenTip } from './Tips';
import { TodayCard } from './TodayCard';
import { useSide } from './useInView';

/** The home: the path of islands, with the day's games above it. */
export default function RoadmapHome() {
  const scroller = useRef<HTMLDivElement>(null);
  const piece = useRef<HTMLDivElement>(null);
  const nearness = useMemo(() => new Nearness(), []);
  const tips = useMemo(() => new PathTips(), []);
  const reached = roadmap.islands.value.slice(0, roadmap.reachedIsland.value + 1);
  const ranks = roadmap.ranks.value;
  const stretches = useMemo(
    () => stretchesOf(ranks, reached),
    [ranks, roadmap.islands.value, reached.length],
  );
  const index = roadmap.currentIndex.value;
  const current = stretches
    .flatMap(({ boxes }) => boxes.flatMap(({ stops }) => stops))
    .find(({ bundle }) => bundle.bundleGlobalIndex === index);
  const side = useSide(scroller, () => piece.current, index);
  const [look, setLook] = useState<SegmentType>(segmentTypes[roadmap.reachedIsland.peek()]!);

  useLayoutEffect(() => nearness.start(scroller.current!), []);
  // At the very first start the path may come after the page.
  useLayoutEffect(() => {
    if (piece.current) jumpTo(piece.current);
  }, [current !== undefined]);

  useEffect(() => {
    // The island that crosses the middle of the window gives the sky its colour.
    const observer = new IntersectionObserver(
      entries => {
        const seen = entries.find(({ isIntersecting }) => isIntersecting)?.target as HTMLElement | undefined;
        if (seen) setLook(seen.dataset.look as SegmentType);
      },
      { root: scroller.current, rootMargin: '-40% 0px -60%' },
    );
    for (const stretch of scroller.current!.querySelectorAll('[data-look]')) observer.observe(stretch);
    return () => observer.disconnect();
  }, [stretches]);

  const openMap = async (source: string) => {
    tips.close();
    const island = {
      islandName: segmentTypes[roadmap.reachedIsland.peek()],
      islandIndex: roadmap.reachedIsland.peek(),
    };
    logAnalyticsEvent('island_icon_clicked', island);
    const chosen = segmentTypes[asCount(await push('/roadmapSegmentSelection', { source })) ?? -1];
    if (!chosen) return;
    if (chosen === island.islandName) jumpTo(piece.current!);
    else {
      const shore = scroller.current!.querySelector(`[data-island=${chosen}]`);
      if (shore) jumpTo(shore, 'end');
    }
  };

  return (
    <NearnessContext.Provider value={nearness}>
      <div class={css.home}>
        {/* biome-ignore lint/a11y/noStaticElementInteractions: closes what is open; Escape does so too */}
        <div
          ref={scroller}
          class={css.scroller}
          data-testid="roadmapPath"
          onClick={() => tips.dismiss()}
          onKeyDown={event => event.key === 'Escape' && tips.dismiss()}
        >
          <div class={pathCss.path}>
            <Path stretches={stretches} tips={tips} />
            {current && <PlayingPiece place={current} pieceRef={piece} />}
            <OpenTip tips={tips} />
          </div>
        </div>
        <div class={css.top} data-dark={!skyOf(look).sun || undefined}>
          <Sky island={look} />
          <TabScreenHeader title={t('homeScreenTitle')} page="today" trailing={<StreakChip />} />
          <div class={css.row}>
            <TodayCard onClick={() => tips.goOn()} />
            {reached.length > 0 && isAvailable('/roadmapSegmentSelection') && (
              <button
                type="button"
                class={css.map}
                aria-label={t('islandMap')}
                data-testid="journeyMapButton"
                onClick={() => void openMap('roadmapButton')}
              >
                <Icon name="map" />
              </button>
            )}
          </div>
        </div>
        {side !== 'in' && (
          <IconButton
            icon={side === 'above' ? 'arrowUp' : 'arrowDown'}
            label={t('backToCurrent')}
            class={css.back}
            testId="scrollToCurrentButton"
            onClick={() => glideTo(scroller.current!, piece.current!)}
          />
        )}
      </div>
    </NearnessContext.Provider>
  );
}
