import { expect, it } from 'vitest';
import { gameIds, perGame } from '../../base/games';
import { applyDocument } from '../../config/document';
import { readRules } from './rules';

it('gives a clock to some games only if the configuration asks for it, and to others never', () => {
  const untimedGames = () =>
    gameIds.filter(game => readRules({ game }, 'easy', 0).timeLimit === undefined).sort();
  const configure = (hasTimeLimit: boolean) =>
    applyDocument({ gameLevelConfig: perGame(() => ({ hasTimeLimit })) });
  configure(false);
  expect(untimedGames()).toHaveLength(gameIds.length);
  configure(true);
  expect(untimedGames()).toEqual([
    'arrowAway',
    'drawOneLine',
    'nonogram',
    'sudoku',
    'vimzodoku',
    'wordBubbleSort',
    'zooQuest',
  ]);
});
