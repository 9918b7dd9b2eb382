import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { OddOneOutLevel } from './level';
import { OddOneOutRound } from './round';
import { doubleOf, oddCell } from './rules';

export default defineGame<OddOneOutLevel, OddOneOutRound>({
  game: 'oddOneOut',
  createRound: (session, level) => new OddOneOutRound(session, level),
  Board,
  prompt: () => t('oddOneOutPrompt'),
  showsVerdict: true,
  *tutorial(round) {
    const { level } = round;
    const keyOf = (cell: number) => `oddOneOutItem${cell}`;
    yield { wait: 1000 };
    for (const cell of level.elements.keys()) {
      const double = doubleOf(level, cell);
      if (double !== undefined && cell < double) {
        yield { light: [keyOf(cell), keyOf(double)], wait: 800 };
      }
    }
    yield { light: [], wait: 200 };
    const odd = oddCell(level);
    yield { point: keyOf(odd), tap: () => round.tap(odd), wait: 400 };
  },
});
