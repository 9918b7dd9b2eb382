import { difficulties } from '../../src/base/games';
import { gameLevelConfig } from '../../src/config/levels';
import { makeRequest } from '../../src/games/levels/makeRequest';
import { buildLevel, type SmoothieLevel } from '../../src/games/smoothie/level';
import type { Report } from './proof';

/** Every size of the configuration: the boards are well mixed, and a player's own pours can sort them. */
export function prove(seeds: number): Report {
  const failures: string[] = [];
  const notes: string[] = [];
  for (const difficulty of difficulties) {
    const rules = gameLevelConfig.peek().smoothie.levelConfig[difficulty];
    const pours = rules.map(() => [] as number[]);
    let slowest = 0;
    for (let seed = 0; seed < seeds; seed++) {
      const rule = seed % rules.length;
      const { sizes, range } = rules[rule]!;
      const [from = 0, to = 1] = range;
      const level = from + (Math.floor(seed / rules.length) % (to - from));
      const start = performance.now();
      const board = buildLevel(
        makeRequest('smoothie', { difficulty, level, round: 0, seed, language: 'en-US' }),
      );
      slowest = Math.max(slowest, performance.now() - start);
      const result = solve(board, sizes[0]!, sizes[1]!);
      if (typeof result === 'number') pours[rule]!.push(result);
      else failures.push(`${difficulty}, level ${level}, seed ${seed}: ${result}`);
    }
    const figures = rules.map(({ sizes }, i) => `${sizes.join(':')} ${mean(pours[i]!).toFixed(0)}`);
    notes.push(`${difficulty}, pours by size: ${figures.join(', ')}; slowest ${slowest.toFixed(0)} ms`);
  }
  return { checked: seeds * difficulties.length, failures, notes };
}

const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** Takes the mixing back by legal pours alone. Answers their number, or what is wrong with the board. */
function solve(
  { tubes, reverseMoves }: SmoothieLevel,
  tubeCount: number,
  emptyCount: number,
): number | string {
  const glasses = tubes.map(tube => [...tube].reverse());
  if (glasses.length !== tubeCount) return `${glasses.length} tubes`;
  if (glasses.filter(glass => glass.length === 0).length !== emptyCount)
    return 'another number of empty tubes';
  if (glasses.some(glass => glass.length % 4 !== 0)) return 'a tube is neither full nor empty';
  if (glasses.some(glass => glass.length > 0 && new Set(glass).size === 1))
    return 'a tube is complete already';

  let pours = 0;
  for (const [[, home], [, away]] of [...reverseMoves].reverse()) {
    const [source, target] = [glasses[away]!, glasses[home]!];
    const fruit = source.at(-1);
    // An earlier pour has brought this one home with its neighbours.
    if (!fruit || (target.length > 0 && target.at(-1) !== fruit)) continue;
    while (source.at(-1) === fruit && target.length < 4) target.push(source.pop()!);
    pours++;
  }
  const isSorted = glasses.every(
    glass => glass.length === 0 || (glass.length === 4 && new Set(glass).size === 1),
  );
  return isSorted ? pours : 'the way back does not sort it';
}
