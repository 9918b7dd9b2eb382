import { t } from '../../data/texts';
import type { TutorialScript, TutorialStep } from '../session/tutorial';
import type { NonogramRound } from './round';

type Steps = Generator<TutorialStep, void>;

/** Shows on the real board what a line's numbers tell at once. What it marks stays. */
export const teach: TutorialScript<NonogramRound> = function* (round) {
  const { size, rows } = round.puzzle;
  const rowsWith = (isMeant: (clue: readonly number[]) => boolean) =>
    rows.flatMap(({ clue }, row) => (isMeant(clue) ? [row] : []));
  const [parted] = rowsWith(clue => clue.length > 1);
  try {
    yield { wait: 600 };
    for (const row of rowsWith(([run]) => run === size))
      yield* markRow(round, row, true, t('nonogramTutorialStep1Text'));
    if (parted !== undefined) {
      yield* switchMode(round, parted, t('nonogramTutorialStep2FirstText'));
      yield* markRow(round, parted, false, t('nonogramTutorialStep2SecondText'));
    }
    for (const row of rowsWith(([run]) => run === 0))
      yield* markRow(round, row, false, t('nonogramTutorialStep3Text'));
    if (parted !== undefined) {
      yield* switchMode(round, parted, t('nonogramTutorialStep4FirstText'));
      yield* markRow(round, parted, true, t('nonogramTutorialStep4SecondText'));
    }
    yield { say: t('nonogramTutorialStep5Text'), light: [], point: 'nonogramHint' };
    yield { tap: () => void round.hints.tap(() => round.applyNonogramHint()), point: null, wait: 1600 };
  } finally {
    // Who skips in the middle would otherwise begin with crosses, and lose a life.
    round.setMode('fill');
    round.release();
  }
};

function* switchMode(round: NonogramRound, row: number, text: string): Steps {
  yield { say: text, light: [`nonogramRow${row}`, 'nonogramModeSwitch'], wait: 500 };
  yield { point: 'nonogramModeSwitch', tap: () => round.toggleNonogramFillMode(), wait: 700 };
}

/** The hand goes along a row and marks the cells that belong to the picture, or the others. */
function* markRow(round: NonogramRound, row: number, belongs: boolean, text: string): Steps {
  const { rows, solution } = round.puzzle;
  round.startStroke();
  yield { say: text, light: [`nonogramRow${row}`], wait: 900 };
  let glide = 500;
  for (const cell of rows[row]!.cells) {
    if (solution[cell] !== belongs || round.state.peek().cells[cell] !== 'empty') continue;
    yield { point: `nonogramTile${cell}`, glide, act: () => void round.tapNonogramCell(cell), wait: 120 };
    glide = 220;
  }
  yield { point: null, wait: 700 };
}
