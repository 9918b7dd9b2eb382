import { pop, popUntil } from '../../platform/navigator';
import { logGoOn } from '../session/events';
import type { GameController } from '../session/GameController';
import { isLaunchedFromHome } from '../session/launch';
import type { Play } from '../session/play';

/** Back to the tabs, which know what is due after a game. */
export function leaveForHome(): void {
  popUntil('/tabbar');
}

/** From a finished level to what follows it. `secondsLeft` is missing where nobody pressed the button. */
export function goOn(play: Play, session: GameController, secondsLeft?: number): void {
  logGoOn(session, secondsLeft);
  if (session.launch.isSourceOnboarding) pop('completed');
  else if (isLaunchedFromHome(session.launch)) leaveForHome();
  else play.nextLevel();
}
