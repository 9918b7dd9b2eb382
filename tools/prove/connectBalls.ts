import { difficulties } from '../../src/base/games';
import { gameLevelConfig } from '../../src/config/levels';
import type { ConnectBallsLevel } from '../../src/games/connectBalls/grid';
import { buildLevel } from '../../src/games/connectBalls/level';
import { ballsOf, type Curve, curveAlong, findObstacle } from '../../src/games/connectBalls/rules';
import { makeRequest } from '../../src/games/levels/makeRequest';
import type { Report } from './proof';

/** The lines of every board can be drawn one after the other, and no ball lies beside its partner. */
export function prove(seeds: number): Report {
  const failures: string[] = [];
  const notes: string[] = [];
  let checked = 0;
  for (const difficulty of difficulties) {
    for (const { sizes, range } of gameLevelConfig.peek().connectBalls.levelConfig[difficulty]) {
      let [straight, slowest] = [0, 0];
      for (let seed = 0; seed < seeds; seed++) {
        const level = range[0]! + (seed % (range[1]! - range[0]!));
        const request = makeRequest('connectBalls', { difficulty, level, round: 0, seed, language: 'en-US' });
        const start = performance.now();
        const board = buildLevel(request);
        slowest = Math.max(slowest, performance.now() - start);
        checked++;
        const fault = faultOf(board, sizes[2]!);
        if (fault) failures.push(`${difficulty}, level ${level}, seed ${seed}: ${fault}`);
        straight += straightPairs(board);
      }
      const share = Math.round((100 * straight) / (seeds * sizes[2]!));
      notes.push(
        `${difficulty} ${sizes.join(':')}: ${share} % can go straight, slowest ${slowest.toFixed(0)} ms`,
      );
    }
  }
  return { checked, failures, notes };
}

function faultOf(board: ConnectBallsLevel, count: number): string | undefined {
  const { width, height, lines } = board;
  if (lines.length !== count) return `${lines.length} lines`;
  const balls = ballsOf(board);
  const drawn: Curve[] = [];
  for (const [line, route] of lines.entries()) {
    const steps = route.slice(1).map((cell, i) => stepsFrom(route[i]!, cell, width));
    if (steps.some(step => step !== 1)) return `line ${line} has a gap`;
    if (route.some(cell => cell < 0 || cell >= width * height)) return `line ${line} leaves the board`;
    if (stepsFrom(route[0]!, route.at(-1)!, width) < 2) return `the balls of line ${line} touch`;
    const curve = curveAlong(route, width);
    const obstacle = findObstacle(line, curve, balls, drawn);
    if (obstacle) return `line ${line} runs into line ${obstacle.line}`;
    drawn.push(curve);
  }
  return undefined;
}

const stepsFrom = (a: number, b: number, width: number): number =>
  Math.abs((a % width) - (b % width)) + Math.abs(Math.floor(a / width) - Math.floor(b / width));

/** How many pairs a player can join without thinking, one after the other. */
function straightPairs(board: ConnectBallsLevel): number {
  const balls = ballsOf(board);
  const drawn: (Curve | undefined)[] = board.lines.map(() => undefined);
  for (const line of drawn.keys()) {
    const curve = balls.filter(ball => ball.line === line);
    if (!findObstacle(line, curve, balls, drawn)) drawn[line] = curve;
  }
  return drawn.filter(Boolean).length;
}
