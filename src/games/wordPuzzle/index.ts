import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { PuzzleLevel } from './level';
import { middleOf } from './line';
import { WordPuzzleRound } from './round';

const drawTime = 1500;

export default defineGame<PuzzleLevel, WordPuzzleRound>({
  game: 'wordPuzzle',
  createRound: (session, level) => new WordPuzzleRound(session, level),
  Board,
  showsVerdict: true,
  /** The demonstration goes on until the last word is found. */
  keepsSceneBright: true,
  *tutorial(round) {
    const { words, size } = round.level;
    const { cells } = words[0]!;
    const [first, ...rest] = cells;
    round.session.noteTutorialStep(1);
    try {
      yield { wait: 600 };
      yield { point: 'wordPuzzleWord0', wait: 900 };
      yield { point: `wordPuzzleLetter${first}`, act: () => round.begin(first!), wait: 200 };
      for (const cell of rest)
        yield {
          point: `wordPuzzleLetter${cell}`,
          glide: drawTime / cells.length,
          act: () => round.stretch(middleOf(cell, size)),
        };
      yield { act: () => round.lift(), point: null, wait: 1700 };
    } finally {
      // Who skips this finds the word marked all the same.
      if (!round.isFound(0)) {
        round.begin(first!);
        round.stretch(middleOf(cells.at(-1)!, size));
        round.lift();
      }
    }
    for (let found = 1; found < words.length; found++) {
      const next = words.findIndex((_, word) => !round.isFound(word));
      yield {
        say: t('wordPuzzleTip', { word: words[next]!.text }),
        point: `wordPuzzleWord${next}`,
        wait: 900,
      };
      round.session.noteTutorialStep(next + 1);
      yield { until: () => round.state.value.found.length > found };
    }
  },
});
