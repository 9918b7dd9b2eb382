import { useEffect, useRef, useState } from 'preact/hooks';
import { asBoolean } from '../base/read';
import type { Scope } from '../base/scope';
import { stored } from '../data/store';
import { formatNumber, isMirrored, t } from '../data/texts';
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
 * it goes to where the user stands, unless they look around already.
 */
export async function welcome(scope: Scope, viewOf: () => RankingView | undefined): Promise<void> {
  await scope.wait(700);
  if (!wasWelcomed.peek() && isInView()) {
    if (!isProfileSetUp(profile.value)) {
      const { openProfileSheet } = await scope.hold(import('../profile/edit/ProfileSheet'));
      // On a slow line the user may have gone on.
      if (!isInView()) return;
      const title = t('leaderboardSetUpProfileTitle');
      await scope.hold(openProfileSheet({ source: 'leaderboard', page: 'leaderboard', title, avatar: 0 }));
      await scope.wait(400);
    }
    wasWelcomed.set(true);
    if (isInView()) await scope.hold(explainBoard(readingTime));
    await scope.wait(500);
  }
  const view = viewOf();
  if (view && !view.isTaken) view.toOwn(climbingTime);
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
  const [way, setWay] = useState<{ top: number; width: number; height: number; from: number; to: number }>();
  const place = () => {
    placeTooltip(bubble.current!, help.getBoundingClientRect(), 'below');
    if (!own) return;
    const words = bubble.current!.getBoundingClientRect();
    const card = own.getBoundingClientRect();
    const inset = 0.2 * Math.min(card.width, 400);
    setWay({
      top: words.bottom,
      width: innerWidth,
      height: card.top - words.bottom,
      from: isMirrored.peek() ? card.left + inset : card.right - inset,
      to: words.left + words.width / 2,
    });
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
        <div class={css.way} style={{ top: way.top, height: way.height }}>
          <svg aria-hidden="true">
            <path d={windingPath(way)} />
          </svg>
          <Vimzo pose="wave" size={112} class={css.guide} />
        </div>
      )}
    </>
  );
}

/** From below to above, once to either side. */
function windingPath({
  width,
  height,
  from,
  to,
}: {
  width: number;
  height: number;
  from: number;
  to: number;
}) {
  const [far, near] = from > width / 2 ? [0.1, 0.9] : [0.9, 0.1];
  const bends = [
    [from, height * 0.86, width * far, height * 0.86, width * far, height * 0.62],
    [width * far, height * 0.38, width * near, height * 0.5, width * near, height * 0.28],
    [width * near, height * 0.12, to, height * 0.16, to, 12],
  ];
  return `M${from} ${height}${bends.map(bend => `C${bend.map(Math.round)}`).join('')}`;
}
