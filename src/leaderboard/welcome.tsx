import type { CSSProperties } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { asBoolean } from '../base/read';
import type { Scope } from '../base/scope';
import { stored } from '../data/store';
import { formatNumber, t } from '../data/texts';
import { selectedTab } from '../platform/tabs';
import { isProfileSetUp, profile } from '../profile/profile';
import { Vimzo } from '../ui/art/vimzo/Vimzo';
import { placeTooltip } from '../ui/placeTooltip';
import { openSpotlight } from '../ui/popups/openSpotlight';
import { openPopups } from '../ui/popups/stack';
import { useScope } from '../ui/useScope';
import { logBoardEvent, measure, ownRowOf, rowsOf } from './board';
import { rankOrdinal } from './model/ordinal';
import type { RankingView } from './RankingView';
import css from './welcome.module.css';

const wasWelcomed = stored('userInfoBox', 'leaderboardProfileSetUpShown', false, asBoolean);
const readingTime = 3000;
const climbingTime = 2000;

/**
 * Asks a nameless user for a name and a picture and says what the board is, both only once. Then, in each run of the app,
 * it goes to where the user stands.
 */
export async function welcome(scope: Scope, viewOf: () => RankingView | undefined): Promise<void> {
  await scope.wait(700);
  if (!wasWelcomed.peek() && isInView()) {
    if (!isProfileSetUp(profile.value)) {
      const { openProfileSheet } = await scope.hold(import('../profile/edit/ProfileSheet'));
      const title = t('leaderboardSetUpProfileTitle');
      await scope.hold(openProfileSheet({ source: 'leaderboard', page: 'leaderboard', title, avatar: 0 }));
      await scope.wait(400);
    }
    wasWelcomed.set(true);
    if (isInView()) await scope.hold(explainBoard(readingTime));
    await scope.wait(500);
  }
  const shown = measure.peek();
  viewOf()?.toRank(ownRowOf(shown).rank, rowsOf(shown).length, climbingTime);
}

const isInView = () => selectedTab.peek() === 'leaderboard' && openPopups.peek().length === 0;

const find = (testId: string) => document.querySelector(`[data-testid=${testId}]`);

/** Darkens the board but for the user's place and says what it means. */
export async function explainBoard(time?: number): Promise<void> {
  const help = find('leaderboardTooltipButton')!;
  const own = find('leaderboardCurrentUserCard');
  logBoardEvent('leaderboard_tutorial_viewed');
  await openSpotlight({
    // The tag stands out of the card.
    elements: own ? [help, own, own.querySelector('em')!] : [help],
    radius: 24,
    onTap: (_, close) => close(),
    view: close => <Explanation help={help} own={own} time={time} onClose={close} />,
    popup: { label: t('leaderboardHowItWorks') },
  });
  logBoardEvent('leaderboard_tutorial_closed');
}

interface Props {
  help: Element;
  own: Element | null;
  /** Milliseconds after which it closes by itself. */
  time: number | undefined;
  onClose: () => void;
}

function Explanation({ help, own, time, onClose }: Props) {
  const bubble = useRef<HTMLButtonElement>(null);
  const scope = useScope();
  const [way, setWay] = useState<CSSProperties>();
  const place = () => {
    placeTooltip(bubble.current!, help.getBoundingClientRect(), 'below');
    if (!own) return;
    const top = bubble.current!.getBoundingClientRect().bottom;
    setWay({ top: `${top}px`, height: `${own.getBoundingClientRect().top - top}px` });
  };
  // The spotlight around it has to be there first: until then the bubble has no size.
  useEffect(() => {
    place();
    scope.listen(window, 'resize', place);
    if (time) scope.after(time, onClose);
  }, []);
  const shown = measure.value;
  const values = {
    rank: rankOrdinal(ownRowOf(shown).rank),
    count: formatNumber(rowsOf(shown).length),
  };
  return (
    <>
      <button
        ref={bubble}
        type="button"
        class={css.bubble}
        data-testid="leaderboardTutorialTooltip"
        onClick={() => {
          logBoardEvent('leaderboard_tutorial_tooltip_clicked');
          onClose();
        }}
      >
        {t('leaderboardTutorialTooltip', values)}
      </button>
      {way && (
        <div class={css.way} style={way}>
          <svg viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
            <path
              d="M74 88C88 74 66 66 48 62S12 52 24 38 84 32 78 18 52 12 50 3"
              vector-effect="non-scaling-stroke"
            />
          </svg>
          <Vimzo pose="wave" size={112} class={css.guide} />
        </div>
      )}
    </>
  );
}
