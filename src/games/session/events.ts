import { factsOf, isRoundGame } from '../../base/games';
import { categoriesOf } from '../../config/catalogue';
import {
  type EventDetails,
  type EventName,
  type EventParams,
  logAnalyticsEvent,
} from '../../platform/events';
import type { GameController } from './GameController';
import { analyticsSource } from './launch';
import { accuracyPercentText, comparisonScore, roundsCompleted } from './results';
import type { Move } from './services';

/** What every event of a session tells. */
function base(session: GameController): EventParams {
  const { game, launch, levelIndex, levelId, difficulty } = session;
  return {
    game,
    source: analyticsSource(launch),
    ...category(session),
    level: String(levelIndex + 1),
    levelId,
    ...(factsOf(game).hasDifficulty && { difficulty }),
  };
}

function category({ game }: GameController): EventParams {
  const [first] = categoriesOf(game);
  return first ? { category: first } : {};
}

const isOfTheDay = ({ launch }: GameController): boolean =>
  launch.opener === 'survey' || launch.navigationSource === 'today';

function scores(session: GameController): EventParams {
  const { rules, score, secondsLeft } = session;
  const timeScore = rules.pointsPerSecondLeft * secondsLeft.peek();
  return {
    levelScore: String(score.peek() - (rules.timeLimit === undefined ? 0 : timeScore)),
    ...(rules.timeLimit !== undefined && { timeScore: String(timeScore) }),
    totalScore: String(score.peek()),
  };
}

function course(session: GameController): EventParams {
  return {
    accuracy: accuracyPercentText(session),
    comparisonScore: `%${comparisonScore(session) * 100}`,
    ...(session.elapsedSeconds > 0 && { time: session.elapsedSeconds }),
  };
}

function round(session: GameController): EventParams {
  const number = String(session.roundIndex.peek() + 1);
  return { round: number, roundId: `${session.levelId}_${number}`, source: analyticsSource(session.launch) };
}

const log = (name: EventName, params: EventParams, details?: EventDetails) =>
  logAnalyticsEvent(name, params, details);

export const logGameStarted = (session: GameController): void => {
  log('game_started', base(session));
  if (isOfTheDay(session)) {
    log('daily_game_started', base(session));
  }
};

/** At the end of a won level, before anything of it is shown. */
export function logGameCompleted(session: GameController): void {
  const params = { ...base(session), ...scores(session), ...course(session) };
  log('game_completed', params);
  if (isOfTheDay(session)) {
    log('daily_game_completed', params);
  }
  const { source } = base(session);
  const { completionEvent } = session.definition;
  if (completionEvent) log(completionEvent, { source: source! });
}

export const logLevelCompleteView = (session: GameController): void =>
  log('view_level_complete', { ...base(session), ...scores(session), ...course(session) });

export function logGameFailed(session: GameController): void {
  log('game_failed', {
    ...base(session),
    ...(isRoundGame(session.game) && { lastRound: String(session.roundIndex.peek() + 1) }),
    ...scores(session),
    roundsCompleted: roundsCompleted(session),
    ...course(session),
  });
}

export const logTimeUpViewed = (session: GameController): void =>
  log('view_time_up', { ...base(session), ...scores(session) });

export const logOutOfLivesView = (session: GameController): void =>
  log('view_out_of_lives', { ...base(session), totalScore: String(session.score.peek()) });

export const logTryAgainClicked = (session: GameController): void => {
  const page = session.phase.peek() === 'timeUp' ? 'timeUp' : 'outOfLives';
  logAnalyticsEvent(
    'click_try_again',
    { ...base(session), ...scores(session), ...course(session) },
    { page },
  );
};

export function logMove(session: GameController, { isCorrect, roundData }: Move): void {
  log('game_move', {
    ...base(session),
    ...round(session),
    correct: String(isCorrect),
    score: String(session.score.peek()),
    roundData: roundData === undefined ? 'null' : JSON.stringify(roundData),
  });
}

export function logRound(
  session: GameController,
  name: 'round_started' | 'round_completed' | 'round_failed',
): void {
  if (!isRoundGame(session.game)) return;
  const score = name === 'round_completed' ? { score: String(session.score.peek()) } : {};
  log(name, { ...base(session), ...round(session), ...score });
}

export const logSkipTutorial = ({ game, launch }: GameController): void =>
  log('click_skip_tutorial', {
    game,
    source: launch.opener === 'survey' ? 'onboarding' : launch.navigationSource,
  });

export function logSkipLevel({ game, launch, levelIndex }: GameController): void {
  log(launch.opener === 'home' ? 'click_skip_game' : 'click_skip_level', {
    game,
    level: levelIndex + 1,
    source: analyticsSource(launch),
  });
}

/** `secondsLeft` is what the countdown still showed at the tap; without a tap there is none. */
export function logGoOn(session: GameController, secondsLeft?: number): void {
  const { game, launch, levelIndex } = session;
  const isAutomatic = secondsLeft === undefined;
  const timeLeft = isAutomatic ? {} : { timeLeft: secondsLeft };
  const details = { page: 'levelComplete' };
  if (launch.opener !== 'player') {
    log(isAutomatic ? 'auto_next_game' : 'click_next_game', timeLeft, details);
    return;
  }
  const params = { game, source: launch.source, ...category(session), level: String(levelIndex + 1) };
  log(isAutomatic ? 'auto_next_level' : 'click_next_level', { ...params, ...timeLeft }, details);
}

export const logExtraLifeAdClick = ({ game, levelIndex }: GameController): void =>
  log('ad_click', { game, level: String(levelIndex + 1), source: 'extraLive' });

export function logRestart(session: GameController, page: string): void {
  const { game, levelIndex, levelId } = session;
  const params = { game, level: String(levelIndex + 1), levelId, ...round(session), source: 'pauseButton' };
  log('click_restart', params, { page });
}
