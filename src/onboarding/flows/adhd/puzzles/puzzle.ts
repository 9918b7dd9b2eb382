import { type ComponentType, h } from 'preact';

/** One of the four pictures to choose from. All that is said of it comes from what is drawn. */
export interface PuzzlePicture {
  isRight: boolean;
  /** For those who can't see it. */
  describe: () => string;
  /** Drawn in a frame of 162 × 162. */
  Picture: ComponentType;
}

interface Rules<Board> {
  isRight: (board: Board) => boolean;
  describe: (board: Board) => string;
  Picture: ComponentType<{ board: Board }>;
}

export const puzzle = <Board>(
  boards: readonly Board[],
  { isRight, describe, Picture }: Rules<Board>,
): readonly PuzzlePicture[] =>
  boards.map(board => ({
    isRight: isRight(board),
    describe: () => describe(board),
    Picture: () => h(Picture, { board }),
  }));
