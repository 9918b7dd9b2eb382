import { type BoardState, laneOf } from './rules';

/** How far somebody gets who only ever sends out what can leave. */
export interface Rush {
  /** Blocks that can leave right away. */
  readonly free: number;
  /** Blocks that are left when none can: another one must make way for them. */
  readonly stuck: number;
}

export function rushOut(board: BoardState): Rush {
  const isCovered = new Uint8Array(board.rows * board.cols);
  for (const { indexes } of board.blocks) for (const cell of indexes) isCovered[cell] = 1;
  let waiting = board.blocks.map(block => ({
    cells: block.indexes,
    lane: laneOf(board, block, block.correctDirection),
  }));
  const canLeave = ({ lane }: { lane: number[] }) => lane.every(cell => !isCovered[cell]);
  const free = waiting.filter(canLeave).length;
  for (let before = 0; before !== waiting.length; ) {
    before = waiting.length;
    waiting = waiting.filter(block => {
      if (!canLeave(block)) return true;
      for (const cell of block.cells) isCovered[cell] = 0;
      return false;
    });
  }
  return { free, stuck: waiting.length };
}
