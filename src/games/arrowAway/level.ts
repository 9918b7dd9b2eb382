import { factsOf } from '../facts';
import { readLevelFile } from '../levels/levelFile';
import type { LevelRequest } from '../levels/request';
import { type ArrowBoard, readBoard } from './boardText';

/** The boards stand in files of so many each. */
export const boardsInFile = 50;
/** Who has played them all gets any of the last ones, again and again. */
const lastOnes = 100;

export function boardNumber({ level, seed }: Pick<LevelRequest, 'level' | 'seed'>): number {
  const last = factsOf('arrowAway').levels - 1;
  return level < last ? level : last - (seed % lastOnes);
}

export async function buildLevel(request: LevelRequest): Promise<ArrowBoard> {
  const number = boardNumber(request);
  const file = Math.floor(number / boardsInFile);
  const boards = await readLevelFile<readonly string[]>(`arrowAway/${file}.json`);
  return readBoard(boards[number % boardsInFile]!);
}
