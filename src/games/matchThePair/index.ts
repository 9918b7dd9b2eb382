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
  prompt: round => t(round.isTrading.value ? 'matchThePairPromptTrade' : 'matchThePairPrompt'),
  showsVerdict: true,
  *tutorial(round) {
    yield { until: () => !round.isShowing.value };
    const cards = [...round.level.elements.keys()];
    const pair = cards.filter(card => round.pictureAt(card) === round.pictureAt(0));
    for (const card of pair) {
      yield { point: `matchThePairTile${card}`, tap: () => round.turn(card), wait: 400 };
    }
    yield { point: null, wait: 400 };
  },
});
