import { practiceManners } from '../../ads/networks/practice';
import { showAdInfo } from '../../ads/service/InfoSheet';
import { practiseAds } from '../../ads/service/practise';
import { showDifficultyPopup } from '../../games/frame/beforeLevel';
import { completedChallenge, startedChallenge } from '../../games/frame/challenge';
import { offerOtherGames } from '../../games/frame/leaveGame';
import { reviewAnswer } from '../../games/kit/reviewAnswer';
import { offerReminder } from '../../notifications/offer';
import { askForNextGame } from '../../today/BetweenGames';
import { Button } from '../../ui/Button';
import { showAppPopup } from '../../ui/popups/appPopup';
import { showMascotPopup } from '../../ui/popups/mascotPopup';
import { RoomPage } from '../RoomPage';
import css from './PopupsPage.module.css';

/** Each popup of the app with sample data, by its label. */
const gallery: Readonly<Record<string, () => Promise<unknown>>> = {
  'Show Ad Popup': showAdInfo,
  'Show Review Popup': () => showMascotPopup('review', { closeable: false }),
  'Show Challenge Started Popup': () => showMascotPopup('challenge', startedChallenge()),
  'Show Challenge Completed - Above Avg Popup': () =>
    showMascotPopup('challenge', completedChallenge(20, 6.5)),
  'Show Challenge Completed - Below Avg Popup': () =>
    showMascotPopup('challenge', completedChallenge(20, 25)),
  'Show Force Update Popup': () => showAppPopup('forceUpdate'),
  'Show Soft Update Popup': () => showAppPopup('softUpdate'),
  'Show Notification Popup': offerReminder,
  'Show Offline Popup': () => showAppPopup('offline'),
  'Show Difficulty Popup': showDifficultyPopup,
  'Show Basic Math Wrong Popup': () =>
    reviewAnswer({ name: 'basicMathWrong', question: '8 + 4 = ?', correct: '12', given: '11' }),
  'Show Math Class Wrong Popup': () =>
    reviewAnswer({ name: 'mathClassWrong', question: '9 x 3 = ?', correct: '27' }),
  'Show Math Class Was Right Popup': () => reviewAnswer({ name: 'mathClassWrong', question: '22 + 32 = 54' }),
  'Show Leave Popup': () => offerOtherGames('basicMath'),
  'Show Today Popup': () =>
    askForNextGame({
      games: ['smoothie', 'drawOneLine', 'chasingFireflies'],
      done: ['smoothie', 'drawOneLine'],
      next: 'chasingFireflies',
    }),
  'No Ads From Now On': async () => practiseAds(),
  ...Object.fromEntries(
    practiceManners.map(manner => [`Ads From Now On: ${manner}`, async () => practiseAds(manner)]),
  ),
};

/** Opens every popup without the way that leads to it in play. */
export function PopupsPage() {
  return (
    <RoomPage title="Popups">
      <div class={css.list}>
        {Object.entries(gallery).map(([label, show]) => (
          <Button key={label} onClick={() => void show()}>
            {label}
          </Button>
        ))}
      </div>
    </RoomPage>
  );
}
