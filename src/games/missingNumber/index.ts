import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { Board, optionName } from './board';
import type { MissingNumberLevel } from './level';
import { Options } from './options';
import { MissingNumberRound } from './round';

export default defineGame<MissingNumberLevel, MissingNumberRound>({
  game: 'missingNumber',
  createRound: (session, level) => new MissingNumberRound(session, level),
  Board,
  Tools: Options,
  showsVerdict: true,
  prompt: ({ level }) => t('missingNumberPrompt', { count: level.numbersOfRound.length + 1 }),
  *tutorial(round) {
    const { numbersOfRound, missingNumberOfRound } = round.level;
    yield { after: () => round.shown.value === numbersOfRound.length };
    const pointOut = (number?: number) => () => {
      round.pointedOut.value = number;
    };
    for (const number of round.options.filter(option => option !== missingNumberOfRound))
      yield { act: pointOut(number), wait: 700 };
    yield { act: pointOut() };
    yield {
      point: `${optionName}${round.options.indexOf(missingNumberOfRound)}`,
      tap: () => round.answer(missingNumberOfRound),
      wait: 1000,
    };
  },
});
