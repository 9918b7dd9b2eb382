import { createRandom } from '../../src/base/random';
import type { LevelRequest } from '../../src/games/levels/request';
import { carelessPlays, countDeadEnds } from '../../src/games/smoothie/carelessPlay';
import { buildLevel, type SmoothieLevel } from '../../src/games/smoothie/level';
import { growthOf } from './growth';
import { type Figures, proveLevels } from './proof';

/** The boards are well mixed, and a player's own pours can sort them. */
export const prove = (count: number) =>
  proveLevels({ game: 'smoothie', buildLevel, examine, looksOf: ({ tubes }) => tubes }, count);

/** To pour, and to think ahead: the more, the fewer tubes are empty. */
const secondsPerPour = 1;
const secondsPerTube = 0.5;

export const growth = growthOf<SmoothieLevel>({
  game: 'smoothie',
  buildLevel,
  size: ({ tubes }) => tubes.length,
  careful({ reverseMoves, tubes }, attempt) {
    const empty = tubes.filter(tube => tube.length === 0).length;
    attempt.spend(reverseMoves.length * (secondsPerPour + (secondsPerTube * tubes.length) / empty));
    for (const tube of tubes) if (tube.length > 0) attempt.answer(true);
  },
  // Pours whatever fits, and gives up where nothing does.
  guesser({ tubes }, attempt, random) {
    if (random.int(carelessPlays) < countDeadEnds(tubes, random)) attempt.giveUp();
    else for (const tube of tubes) if (tube.length > 0) attempt.answer(true);
  },
  isForgiving: true,
});

function examine(level: SmoothieLevel, request: LevelRequest): string | Figures {
  const pours = solve(level, request);
  if (typeof pours === 'string') return pours;
  const stuck = countDeadEnds(level.tubes, createRandom(request.seed));
  return {
    'kinds of fruit': new Set(level.tubes.flat()).size,
    pours,
    '% sorted by pouring whatever fits': 100 * (1 - stuck / carelessPlays),
  };
}

/** Takes the mixing back by legal pours alone. Answers their number, or what is wrong with the board. */
function solve({ tubes, reverseMoves }: SmoothieLevel, { sizes }: LevelRequest): number | string {
  const [tubeCount, emptyCount] = sizes;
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
