import { fixedSeed } from '../levels/fixedSeed';
import { defineGame } from '../session/definition';
import { Board } from './board';
import { Controls } from './controls';
import type { SudokuLevel } from './level';
import { SudokuRound } from './round';

export default defineGame<SudokuLevel, SudokuRound>({
  game: 'sudoku',
  createRound: (session, level) => new SudokuRound(session, level),
  Board,
  Tools: Controls,
  seed: fixedSeed,
  losesByMistakes: true,
  repeatsExtraLife: true,
  *tutorial(round) {
    const move = round.easiestMove();
    if (!move) return;
    const { cell, digit } = move;
    yield { wait: 800 };
    yield { point: `sudokuCell${cell}`, tap: () => round.select(cell), wait: 700 };
    yield { point: `number_key_${digit - 1}`, tap: () => round.enter(digit), wait: 300 };
  },
});
