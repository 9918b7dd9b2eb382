import { t } from '../../data/texts';
import { showTwins, twinOf } from '../kit/twins';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { OddOneOutLevel } from './level';
import { OddOneOutRound } from './round';

export default defineGame<OddOneOutLevel, OddOneOutRound>({
  game: 'oddOneOut',
  createRound: (session, level) => new OddOneOutRound(session, level),
  Board,
  prompt: () => t('oddOneOutPrompt'),
  showsVerdict: true,
  *tutorial(round) {
    const { elements } = round.level;
    yield { wait: 1000 };
    yield* showTwins(elements, 'oddOneOutItem');
    const odd = elements.findIndex((_, cell) => twinOf(elements, cell) === undefined);
    yield { point: `oddOneOutItem${odd}`, tap: () => round.tap(odd), wait: 400 };
  },
});
