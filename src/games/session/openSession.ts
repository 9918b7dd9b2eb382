import type { Difficulty } from '../../base/games';
import type { Scope } from '../../base/scope';
import { gameLimits } from '../../config/catalogue';
import { gameLevelConfig, levelTimeLimit } from '../../config/levels';
import { scoresOf } from '../../config/scores';
import { recordError } from '../../monitoring/log';
import { playSound } from '../../ui/sound/sound';
import { factsOf } from '../facts';
import { gameScoringValue, levelPoints, levelScoreConfigValue } from '../levels/points';
import type { GameDefinition } from './definition';
import { moveAdaptiveLevel, selectedDifficultyFor } from './difficulty';
import * as events from './events';
import { GameController } from './GameController';
import type { Launch } from './launch';
import { SessionLevels } from './levels';
import { currentLevelIndexOfGame, recordLevel } from './progress';
import type { LevelRules } from './rules';
import { type RunningLevel, saveWhilePlayed } from './runningLevel';
import type { SessionServices } from './services';

const livesAtStart = 3;

/** What the configuration makes of a level. */
export function readRules(definition: GameDefinition, difficulty: Difficulty, level: number): LevelRules {
  const { game, guidesFirstLevel } = definition;
  const { hasTimeLimit, hasLifeLimit } = gameLevelConfig.peek()[game];
  const scores = scoresOf(game);
  const isGraded = factsOf(game).hasDifficulty && difficulty in scores.basePositiveScores;
  return {
    timeLimit: hasTimeLimit ? levelTimeLimit(game, difficulty, level) : undefined,
    lives: hasLifeLimit && !(guidesFirstLevel && level === 0) ? livesAtStart : undefined,
    points: isGraded ? levelScoreConfigValue(game, difficulty, level) : levelPoints(game, level),
    penalty: factsOf(game).hasDifficulty
      ? gameScoringValue(game, difficulty)
      : scores.nonDiffNegativeBaseScore,
    pointsPerGain: scores.correctStreakScoreIncrement,
    pointsPerLoss: scores.wrongStreakScoreIncrement,
    pointsPerSecondLeft: scores.remainingTimeScorePerSecond,
  };
}

/** Games explain themselves on their first level. */
export const isTutorialLevel = ({ game, levelIndex }: GameController): boolean =>
  levelIndex === 0 && gameLimits.value.tutorialAvailableGames.includes(game);

function liveServices(): SessionServices {
  const levels = new SessionLevels();
  return {
    loadLevel: (session, round) => levels.load(session, round),
    playSound,
    offersTutorial: session => isTutorialLevel(session) && session.launch.source !== 'onboarding',
    adapt: ({ game, levelIndex }, isCorrect) => {
      const { isAdaptive, adaptiveSensitivity } = gameLevelConfig.peek()[game].difficultyControlParams;
      if (isAdaptive)
        moveAdaptiveLevel(game, levelIndex, isCorrect ? adaptiveSensitivity : -adaptiveSensitivity);
    },
    log: events.logSessionEvent,
    recordWin: session => {
      events.logGameCompleted(session);
      return recordLevel(session.game, session.launch, session.result);
    },
    reportError: error => recordError(error, 'level'),
  };
}

/** An attempt at the level that the player has reached: a new one, or one that a dropped page has left behind. */
export function openSession(
  definition: GameDefinition,
  launch: Launch,
  pageScope: Scope,
  running?: RunningLevel,
): GameController {
  const { game } = definition;
  const difficulty = selectedDifficultyFor(game);
  const levelIndex = launch.source === 'onboarding' ? 0 : currentLevelIndexOfGame(game);
  const session = new GameController({
    definition,
    launch,
    levelIndex,
    difficulty,
    rules: readRules(definition, difficulty, levelIndex),
    services: liveServices(),
    pageScope,
    saved: running?.game === game && running.difficulty === difficulty ? running.snapshot : undefined,
  });
  saveWhilePlayed(session);
  if (!session.isRestored) events.logGameStarted(session);
  return session;
}
