import { defineGame } from '../session/definition';
import { Board } from './board';
import { Keepsake } from './Keepsake';
import type { CrosswordsLevel } from './level';
import { CrosswordsRound } from './round';
import { Tools } from './tools';
import { wayAlong } from './wheel';

const frameTime = 16;

export default defineGame<CrosswordsLevel, CrosswordsRound>({
  game: 'crosswords',
  saysWhatIsRight: true,
  createRound: (session, level) => new CrosswordsRound(session, level),
  Board,
  Tools,
  Keepsake,
  keepsSceneBright: true,
  *tutorial(round) {
    const word = round.nextWord;
    if (!word) return;
    const way = wayAlong(word.map(letter => round.placeOf(letter)));
    let gone = 0;
    try {
      yield { wait: 700 };
      yield { point: `crosswordsLetter${word[0]}`, wait: 200 };
      for (const point of way) {
        yield { act: () => round.move(point), point: 'crosswordsTip', glide: frameTime };
        gone++;
      }
      yield { wait: 500 };
    } finally {
      // Who skips this finds the word laid all the same.
      for (const point of way.slice(gone)) round.move(point);
      round.lift();
    }
    yield { point: null, wait: 900 };
  },
});
