import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { HanoiLevel } from './level';
import { HanoiRound } from './round';
import { Tools } from './tools';

export default defineGame<HanoiLevel, HanoiRound>({
  game: 'towersOfHanoi',
  createRound: (session, level) => new HanoiRound(session, level),
  Board,
  Tools,
  keepsGround: true,
  waitsAfterSkip: true,
  prompt: () => t('towersOfHanoiPrompt'),
  *tutorial(round) {
    const move = round.moveToShow;
    if (!move) return;
    yield { wait: 1000 };
    for (const rod of [move.from, move.to])
      yield { point: `towersOfHanoiRod${rod}`, tap: () => round.tap(rod), wait: 300 };
  },
});
