import type { Cube, Net } from '../../src/assessments/pictures/figures/box';
import type { Shape } from '../../src/assessments/pictures/figures/shapes';
import type { Random } from '../../src/base/random';
import { type Draft, isSame, placeOptions, range, search } from './draft';
import { clockwise } from './features';

type Vector = readonly [number, number, number];
/** Where a side looks, and where its right and its lower edge lie. */
type Side = readonly [out: Vector, right: Vector, down: Vector];

const minus = ([x, y, z]: Vector): Vector => [-x || 0, -y || 0, -z || 0];

/** The eleven nets of a box, row by row. */
const nets = [
  ['.#..', '####', '.#..'],
  ['#...', '####', '#...'],
  ['#...', '####', '.#..'],
  ['#...', '####', '..#.'],
  ['#...', '####', '...#'],
  ['.#..', '####', '..#.'],
  ['##...', '.###.', '.#...'],
  ['##..', '.###', '..#.'],
  ['##..', '.###', '...#'],
  ['##..', '.##.', '..##'],
  ['###..', '..###'],
].map(rows =>
  rows.flatMap((row, y) => [...row].flatMap((sign, x) => (sign === '#' ? [[x, y] as [number, number]] : []))),
);

/** Folds the net backwards, away from who looks at it. */
function foldNet(places: Net['places']): Side[] {
  const sides: (Side | undefined)[] = places.map(() => undefined);
  const lay = (i: number, side: Side) => {
    if (sides[i]) return;
    sides[i] = side;
    const [out, right, down] = side;
    const [x, y] = places[i]!;
    const neighbours: [number, number, Side][] = [
      [x + 1, y, [right, minus(out), down]],
      [x - 1, y, [minus(right), out, down]],
      [x, y + 1, [down, right, minus(out)]],
      [x, y - 1, [minus(down), right, out]],
    ];
    for (const [nextX, nextY, next] of neighbours) {
      const found = places.findIndex(place => place[0] === nextX && place[1] === nextY);
      if (found >= 0) lay(found, next);
    }
  };
  lay(0, [
    [0, 0, 1],
    [1, 0, 0],
    [0, 1, 0],
  ]);
  return sides as Side[];
}

/** How a box can stand: the directions that its own three axes take. */
const stands: Vector[][] = (() => {
  const ways: Vector[] = [
    [1, 0, 0],
    [-1, 0, 0],
    [0, 1, 0],
    [0, -1, 0],
    [0, 0, 1],
    [0, 0, -1],
  ];
  const cross = (a: Vector, b: Vector): Vector => [
    a[1] * b[2] - a[2] * b[1] || 0,
    a[2] * b[0] - a[0] * b[2] || 0,
    a[0] * b[1] - a[1] * b[0] || 0,
  ];
  return ways.flatMap(x =>
    ways.filter(y => !isSame(x, y) && !isSame(x, minus(y))).map(y => [x, y, cross(x, y)]),
  );
})();

const stood = (axes: Vector[], vector: Vector): Vector =>
  [0, 1, 2].map(i => axes.reduce((sum, axis, j) => sum + axis[i]! * vector[j]!, 0) || 0) as unknown as Vector;

/** The three sides that are seen, each with its right and lower edge as drawn. */
const seen: Record<'top' | 'left' | 'right', Side> = {
  top: [
    [0, 0, 1],
    [1, 0, 0],
    [0, 1, 0],
  ],
  left: [
    [0, 1, 0],
    [1, 0, 0],
    [0, 0, -1],
  ],
  right: [
    [1, 0, 0],
    [0, -1, 0],
    [0, 0, -1],
  ],
};

/** After how many degrees a shape looks the same again. */
const evenAfter: Partial<Record<Shape['shape'], number>> = {
  circle: 1,
  square: 90,
  cross: 90,
  hexagon: 180,
  diamond: 180,
};

const laid = (mark: Shape, turn: number): Shape => ({
  shape: mark.shape,
  fill: mark.fill,
  turn: clockwise((mark.turn ?? 0) + turn) % (evenAfter[mark.shape] ?? 360),
});

/** All 24 views of the box that a net folds to. */
export function viewsOf({ places, marks }: Pick<Net, 'places' | 'marks'>): Cube[] {
  const sides = foldNet(places);
  return stands.map(axes => {
    const markOn = ([out, right, down]: Side): Shape => {
      const i = sides.findIndex(side => isSame(stood(axes, side[0]), out));
      const edge = stood(axes, sides[i]![1]);
      const turn = [right, down, minus(right), minus(down)].findIndex(way => isSame(way, edge)) * 90;
      return laid(marks[i]!, turn);
    };
    return { type: 'cube', top: markOn(seen.top), left: markOn(seen.left), right: markOn(seen.right) };
  });
}

export function solveBox({ picture, options }: Pick<Draft, 'picture' | 'options'>): number[] {
  if (picture.type !== 'single' || picture.figure.type !== 'net') return [];
  const views = viewsOf(picture.figure).map(view => JSON.stringify(view));
  return range(options.length).filter(i => views.includes(JSON.stringify(options[i])));
}

const without = <T>(items: readonly T[], i: number, j: number): T[] =>
  items.map((item, k) => (k === i ? items[j]! : k === j ? items[i]! : item));

/**
 * Beside the right view stand views of boxes whose marks lie otherwise: three corners, each also as its mirror image.
 * With `aimed` all show the same three marks, and it matters where they point.
 */
export function makeBox(random: Random, place: number, marks: readonly Shape[], isAimed: boolean): Draft {
  return search('a box', 20_000, () => {
    const net = { places: random.pick(nets), marks: random.shuffle(marks).map(mark => laid(mark, 0)) };
    const right = random.pick(viewsOf(net));
    const shown = [right.top, right.left, right.right].map(({ shape }) => shape);
    const indexOf = (shape: string) => net.marks.findIndex(mark => mark.shape === shape);
    const namesOf = (cube: Cube) => [cube.top, cube.left, cube.right].map(({ shape }) => shape).sort();
    const options = [right];
    const accept = (cube: Cube | undefined) => cube && options.push(cube);
    const viewOf = (marks: Shape[], shapes: string[]) => {
      const fitting = viewsOf({ places: net.places, marks }).filter(view =>
        isSame(namesOf(view), [...shapes].sort()),
      );
      return fitting.length > 0 ? random.pick(fitting) : undefined;
    };
    const mirrored = (marks: Shape[], [a, b]: string[]) => {
      const [i, j] = [a!, b!].map(shape => marks.findIndex(mark => mark.shape === shape));
      return without(marks, i!, j!);
    };
    if (isAimed) {
      for (const i of range(5)) {
        const marks = i % 2 ? mirrored(net.marks, shown) : net.marks;
        const turned = marks.map(mark =>
          shown.includes(mark.shape) && (i > 1 || i === 0) && random.int(2)
            ? laid(mark, random.pick([90, 180, 270]))
            : mark,
        );
        accept(viewOf(turned, shown));
      }
    } else {
      accept(viewOf(mirrored(net.marks, shown), shown));
      for (const _ of range(2)) {
        // One of the three is exchanged for the mark that lies opposite another one.
        const other = random.pick(net.marks.filter(mark => !shown.includes(mark.shape)));
        const left = random.pick(shown);
        const marks = without(net.marks, indexOf(left), indexOf(other.shape));
        const shapes = shown.map(shape => (shape === left ? other.shape : shape));
        accept(viewOf(marks, shapes));
        accept(viewOf(mirrored(marks, shapes), shapes));
      }
    }
    const kinds = new Set(options.map(cube => JSON.stringify(cube)));
    if (
      kinds.size < 6 ||
      !isSame(solveBox({ picture: { type: 'single', figure: { type: 'net', ...net } }, options }), [0])
    )
      return undefined;
    return {
      kind: 'whatBoxWasCreatedFromImage',
      picture: { type: 'single', figure: { type: 'net', ...net } },
      options: placeOptions(random, options, 0, place),
      correctAnswer: place,
    } satisfies Draft;
  });
}
