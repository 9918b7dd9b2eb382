import type { Random } from '../../base/random';
import { type BoardSize, type Direction, type Gate, gateNumber } from './gates';
import type { Block, BoardState } from './rules';

const longest = 3;

/**
 * Sends blocks into the board through gates drawn by chance, each gate keeping their colours. Gates that look at
 * each other share no colour, so a block has one way out. Whether all of them find it is not sure yet.
 */
export function strewBlocks(
  size: BoardSize,
  gates: readonly Gate[],
  count: number,
  colours: number,
  random: Random,
): BoardState {
  const all = Array.from({ length: colours }, (_, colour) => colour);
  const accepted: number[][] = gates.map(() => []);
  const open = gates.map((_, gate) => gate);
  const isCovered = new Uint8Array(size.rows * size.cols);
  const used = new Set<number>();
  const blocks: Block[] = [];

  for (let attempt = 0; attempt < gates.length && blocks.length < count; attempt++) {
    const gate = random.pick(open);
    const { exit, line } = gates[gate]!;
    const own = accepted[gate]!;
    const cells = own.length < 2 ? place(exit, line, isCovered, random) : undefined;
    if (!cells) continue;

    const suitable = all.filter(colour => !own.includes(colour));
    const fresh = suitable.filter(colour => !used.has(colour));
    const type = random.pick(fresh.length > 0 ? fresh : suitable);
    used.add(type);
    for (const cell of cells) isCovered[cell] = 1;
    blocks.push(blockOf(size, exit, type, cells));
    // The later one stands nearer to the gate and leaves first.
    own.unshift(type);

    const opposite = gateNumber(size, line[0]!, opposites[exit]);
    accepted[opposite] = [random.pick(all.filter(colour => !own.includes(colour)))];
    if (open.includes(opposite)) open.splice(open.indexOf(opposite), 1);
  }
  return { ...size, blocks, gates: accepted.map(own => (own.length > 0 ? own : [random.pick(all)])) };
}

const opposites: Record<Direction, Direction> = { up: 'down', down: 'up', left: 'right', right: 'left' };

/** From the top and the left a block rolls in until something stops it; from the other sides it stands at the far end. */
function place(
  exit: Direction,
  line: readonly number[],
  isCovered: Uint8Array,
  random: Random,
): number[] | undefined {
  const rollsIn = exit === 'up' || exit === 'left';
  const scan = rollsIn ? line : [...line].reverse();
  const covered = scan.findIndex(cell => isCovered[cell]);
  const room = covered < 0 ? scan.length : covered;
  if (room < 2) return undefined;
  const length = Math.min(1 + random.int(room - 1), longest);
  return rollsIn ? scan.slice(room - length, room) : scan.slice(0, length);
}

function blockOf({ cols }: BoardSize, exit: Direction, type: number, cells: readonly number[]): Block {
  const isHorizontal = exit === 'left' || exit === 'right';
  const first = cells[0]!;
  return {
    alignment: isHorizontal ? 'horizontal' : 'vertical',
    type,
    correctDirection: exit,
    lineIndex: isHorizontal ? Math.floor(first / cols) : first % cols,
    indexes: [...cells].sort((a, b) => a - b),
  };
}
