import { playedLevelsOfGame } from '../../data/levelStatus';
import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { keyOf } from './Bubble';
import { Board } from './board';
import { Keepsake } from './Keepsake';
import type { BubbleLevel } from './level';
import { WordBubbleSortRound } from './round';
import { categoryOf, sizeOf } from './rules';
import { Tools } from './tools';

export default defineGame<BubbleLevel, WordBubbleSortRound>({
  game: 'wordBubbleSort',
  createRound: (session, level) => new WordBubbleSortRound(session, level),
  Board,
  Tools,
  Keepsake,
  prompt: round => t('wordBubbleSortPrompt', { count: sizeOf(round.level, 0) }),
  showsVerdict: true,
  seed: () => playedLevelsOfGame('wordBubbleSort').length,
  *tutorial(round) {
    while (!round.isAtRest) yield { wait: 100 };
    yield { wait: 500 };
    const first = round.pile.bodies.filter(({ id }) => categoryOf(round.level, id) === 0);
    for (const { id } of first.slice(0, 2))
      yield { point: keyOf(round, id), tap: () => round.finger.tap(id), wait: 200 };
    yield { point: null, wait: 900 };
  },
});
