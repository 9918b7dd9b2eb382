import { t } from '../../data/texts';
import { showAgainOf } from '../kit/ShowAgain';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { PairsLevel } from './level';
import { MatchThePairRound } from './round';

export default defineGame<PairsLevel, MatchThePairRound>({
  game: 'matchThePair',
  createRound: (session, level) => new MatchThePairRound(session, level),
  Board,
  Tools: showAgainOf('matchThePair'),
  keepsGround: true,
  isShowing: round => round.isShowing.value,
  prompt: () => t('matchThePairPrompt'),
  showsVerdict: true,
  *tutorial(round) {
    yield { until: () => !round.isShowing.value };
    const { elements } = round.level;
    const pair = [0, elements.indexOf(elements[0]!, 1)];
    for (const card of pair) {
      yield { point: `matchThePairTile${card}`, tap: () => round.turn(card), wait: 400 };
    }
    yield { point: null, wait: 400 };
  },
});
