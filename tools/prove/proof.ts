import { type Difficulty, difficulties, factsOf, type GameId } from '../../src/base/games';
import { gameLevelConfig } from '../../src/config/levels';
import { makeRequest } from '../../src/games/levels/makeRequest';
import type { LevelBuilder, LevelRequest } from '../../src/games/levels/request';

/** What a proof found out about a game's levels. */
export interface Report {
  /** How many levels were built and examined. */
  checked: number;
  /** One line for each broken promise, with the seed that shows it. */
  failures: string[];
  /** Figures worth reading: spread of difficulties, slowest level. */
  notes: string[];
}

interface Proof<Level> {
  game: GameId;
  buildLevel: LevelBuilder<Level>;
  /** As in the game's definition, where each level keeps its board. */
  seed?: (level: number, round: number, difficultyIndex: number) => number;
  /** Looks at a level with its own eyes, not the builder's. Answers what is wrong with it, or a figure worth reading. */
  examine(level: Level, request: LevelRequest): string | number | undefined;
  /** What the figures count. */
  figure?: string;
}

/** Builds `count` levels of each difficulty, going round all sizes of the game's boards, and examines each. */
export function proveLevels<Level>(proof: Proof<Level>, count: number): Report {
  const report: Report = { checked: 0, failures: [], notes: [] };
  for (const difficulty of difficulties) {
    const times: number[] = [];
    const figures = new Map<string, number[]>();
    for (const request of requests(proof, difficulty, count)) {
      const start = performance.now();
      const level = proof.buildLevel(request);
      times.push(performance.now() - start);
      report.checked++;
      const size = request.sizes.join(':');
      const finding = isSame(level, proof.buildLevel(request))
        ? proof.examine(level, request)
        : 'differs the second time';
      if (typeof finding === 'number') figures.set(size, [...(figures.get(size) ?? []), finding]);
      if (typeof finding === 'string') {
        report.failures.push(
          `${difficulty} ${size}, level ${request.level}, seed ${request.seed}: ${finding}`,
        );
      }
    }
    times.sort((a, b) => a - b);
    const [median, slowest] = [times[count >> 1]!, times.at(-1)!].map(time => time.toFixed(1));
    report.notes.push(`${difficulty}: median ${median} ms, slowest ${slowest} ms`);
    const means = [...figures].map(([size, found]) => `${size} ${mean(found)}`);
    if (means.length > 0) report.notes.push(`${difficulty}, ${proof.figure} by size: ${means.join(', ')}`);
  }
  return report;
}

function* requests<Level>({ game, seed }: Proof<Level>, difficulty: Difficulty, count: number) {
  const rules = gameLevelConfig.peek()[game].levelConfig[difficulty];
  const sizes = Math.max(1, rules.length);
  for (let i = 0; i < count; i++) {
    const [from = 0, to = factsOf(game).levels] = rules[i % sizes]?.range ?? [];
    const level = from + (Math.floor(i / sizes) % (to - from));
    yield makeRequest(game, {
      difficulty,
      level,
      round: 0,
      seed: seed?.(i, 0, difficulties.indexOf(difficulty)) ?? i,
      language: 'en-US',
    });
  }
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
const mean = (values: readonly number[]) =>
  Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
