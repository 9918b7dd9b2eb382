import type { Figure } from './figures';
import type { Numbers } from './numbers';
import type { Worths } from './worths';

/** What is asked. Each has a text of the same name. */
export const iqQuestionKinds = [
  'pickTheMissingPiece',
  'pickTheTopDownView',
  'whatComesNext',
  'howManyTrianglesAreInThePicture',
  'howManySquaresAreInThePicture',
  'whichTwoArrowsComeNext',
  'whichNumberIsMissing',
  'whichOneCanBeProduced',
  'whichOptionCompletesTheSequence',
  'whatBoxWasCreatedFromImage',
  'whichNumberCompletesTheSequence',
  'whichIsTheMissingSection',
  'whichOneIsCorrect',
] as const;
export type IqQuestionKind = (typeof iqQuestionKinds)[number];

/** How the figures of a question lie. Nothing stands for the gap that an option fills. */
export type Picture =
  /** Three rows of three. */
  | { type: 'matrix'; cells: (Figure | null)[] }
  /** One after the other. */
  | { type: 'series'; cells: (Figure | null)[] }
  /** One figure alone, large. */
  | { type: 'single'; figure: Figure }
  | Numbers
  | Worths;

/** Pictures, descriptions and the proof of the answer all come from this one plain value. */
export interface PictureQuestion {
  id: string;
  kind: IqQuestionKind;
  picture: Picture;
  options: Figure[];
  /** The place of the right option, from 0. */
  correctAnswer: number;
}
