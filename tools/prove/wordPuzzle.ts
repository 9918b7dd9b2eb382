import { readFileSync } from 'node:fs';
import { alignment } from '../../src/games/wordPuzzle/grid';
import { factAt, hideFact, type PuzzleLevel } from '../../src/games/wordPuzzle/level';
import { type Figures, proveLevels } from './proof';

const facts = JSON.parse(readFileSync('public/assets/data/words/en/wordPuzzle.json', 'utf8')) as string[];

/** Every word of a text stands among the letters, however hard it is to see. */
export const prove = (count: number) =>
  proveLevels<PuzzleLevel>(
    {
      game: 'wordPuzzle',
      buildLevel: request => hideFact(factAt(facts, request.level), 'en', request),
      examine,
      looksOf: ({ letters }) => letters,
    },
    count,
  );

function examine({ words, letters, size }: PuzzleLevel): string | Figures {
  const lost = words.find(
    ({ text, cells }) => cells.map(cell => letters[cell]).join('') !== text.toLowerCase(),
  );
  if (lost) return `${lost.text} can't be found`;
  const paths = words.map(({ cells }) => cells);
  return {
    size,
    words: words.length,
    'how askew they lie': alignment({ paths, letters, size }) / words.length,
  };
}
