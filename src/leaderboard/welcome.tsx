import { useEffect, useRef, useState } from 'preact/hooks';
import { asBoolean } from '../base/read';
import type { Scope } from '../base/scope';
import { stored } from '../data/store';
import { formatNumber, isMirrored, t } from '../data/texts';
import { isProfileSetUp, profile } from '../profile/profile';
import { Vimzo } from '../ui/art/vimzo/Vimzo';
import { placeTooltip } from '../ui/placeTooltip';
import { openSpotlight } from '../ui/popups/openSpotlight';
import { openPopups } from '../ui/popups/stack';
import { useScope } from '../ui/useScope';
import { logBoardEvent, measure, ownRowOf, rowsOf } from './board';
import { rankOrdinal } from './model/ordinal';
import { cardName } from './places';
import type { RankingView } from './RankingView';
import css from './welcome.module.css';

const wasWelcomed = stored('userInfoBox', 'leaderboardProfileSetUpShown', false, asBoolean);
let wasAskedForName = false;
const readingTime = 3000;
const climbingTime = 2000;
/** In pixels: there has to be room for Vimzo on it. */
const shortestWay = 160;

/**
 * Asks a nameless user for a name and a picture and says what the board is, both only once. Then, in each run of the app,
 * it goes to where the user stands, unless they look around already. Answers whether it has come to its end: something
 * else may lie above the board.
 */
export async function welcome(visit: Scope, viewOf: () => RankingView | undefined): Promise<boolean> {
  await visit.wait(700);
  if (isCovered()) return false;
  if (!wasWelcomed.peek()) {
    if (!wasAskedForName && !isProfileSetUp(profile.value)) {
      const { openProfileSheet } = await visit.hold(import('../profile/edit/ProfileSheet'));
      // On a slow line the user may have opened something.
      if (isCovered()) return false;
      wasAskedForName = true;
      const title = t('leaderboardSetUpProfileTitle');
      await visit.hold(openProfileSheet({ source: 'leaderboard', page: 'leaderboard', title, avatar: 0 }));
      await visit.wait(400);
      if (isCovered()) return false;
    }
    await visit.hold(explainBoard(readingTime));
    await visit.wait(500);
  }
  const view = viewOf();
  if (view && !view.isTaken) view.toOwn(climbingTime);
  return true;
}

const isCovered = () => openPopups.peek().length > 0;

const find = (testId: string) => document.querySelector(`[data-testid=${testId}]`);

/** What shows the user's place: at the bottom, in the list or among the first three. */
function findOwn(): Element[] {
  const pinned = find('leaderboardCurrentUserCard');
  if (pinned) return [pinned];
  const row = find(cardName(measure.peek(), ownRowOf(measure.peek()).rank));
  // The first thing in a row is only heard.
  return row ? [...row.children].slice(1) : [];
}

/** Darkens the board but for the user's place and says what it means. */
export async function explainBoard(time?: number): Promise<void> {
  wasWelcomed.set(true);
  const help = find('leaderboardTooltipButton')!;
  const own = findOwn();
  logBoardEvent('leaderboard_tutorial_viewed');
  await openSpotlight({
    // The tag stands out of the card.
    elements: [help, ...own, ...own.flatMap(part => [...part.querySelectorAll('em')])],
    radius: 24,
    onTap: (_, close) => close(),
    view: close => <Explanation help={help} own={own[0]} time={time} onClose={close} />,
    popup: { label: t('leaderboardHowItWorks') },
  });
  logBoardEvent('leaderboard_tutorial_closed');
}

interface Props {
  help: Element;
  own: Element | undefined;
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
    const height = card.top - words.bottom;
    if (height < shortestWay) {
      setWay(undefined);
      return;
    }
    const inset = 0.2 * Math.min(card.width, 400);
    setWay({
      top: words.bottom,
      width: innerWidth,
      height,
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
