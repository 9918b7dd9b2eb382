import { rewardedAdReady } from '../../ads/ads';
import { gameLimits } from '../../config/catalogue';
import { t } from '../../data/texts';
import { PopupContent } from '../../ui/popups/PopupContent';
import { openPopup } from '../../ui/popups/stack';
import { logSkipLevel } from '../session/events';
import type { GameController } from '../session/GameController';
import { isFromHome } from '../session/launch';
import type { Play } from '../session/play';
import { requestGameReward } from '../session/reward';
import { homeGames, wayOn } from './onward';

export function canSkipLevel({ game, levelIndex, launch, phase, definition }: GameController): boolean {
  return (
    phase.value === 'playing' &&
    gameLimits.value.skipLevelGames.includes(game) &&
    !(definition.guidesFirstLevel && levelIndex === 0) &&
    launch.source !== 'onboarding' &&
    (!isFromHome(launch) || homeGames.canBeSkipped()) &&
    rewardedAdReady()
  );
}

/** Passes the level without points for a rewarded ad, then goes on. */
export async function skipLevel(play: Play, session: GameController): Promise<void> {
  if (!session.acceptsMoves) return;
  const reason = isFromHome(session.launch) ? 'skipGame' : 'skipLevel';
  // A tap by mistake would cost all that was played.
  if (session.hasAdvanced && !(await agreesToSkip(t(reason)))) return;
  if (!(await requestGameReward(session, reason))) return;
  await session.scope.hold(session.skip());
  await session.scope.wait(600);
  logSkipLevel(session);
  wayOn(play, session).go();
}

const agreesToSkip = (skip: string): Promise<boolean | undefined> =>
  openPopup<boolean>(
    close => (
      <PopupContent
        name="skip"
        title={t('skipPopupTitle')}
        primary={{ label: t('pathEndContinuePlaying'), onClick: () => close(false) }}
        secondary={{ label: skip, onClick: () => close(true) }}
      />
    ),
    { testId: 'skipPopup' },
  );
