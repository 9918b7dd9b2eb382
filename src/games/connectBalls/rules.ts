import { between, distance, distanceToSegment, type Point, segmentsMeet } from './geometry';
import { type ConnectBallsLevel, centreOf, type Route } from './grid';

export interface Ball extends Point {
  readonly cell: number;
  /** The number of its pair, and of the line that joins it. */
  readonly line: number;
}

/** A line as it is drawn: places close to each other. */
export type Curve = readonly Point[];

export interface Stroke {
  readonly from: Ball;
  /** Where the finger came down. */
  readonly touch: Point;
  /** Begins in the middle of the ball and ends under the finger. Only the middle until the finger leaves the ball. */
  readonly points: Curve;
}

/** What makes a line impossible: a line of another pair, or one of its balls. */
export interface Obstacle {
  readonly line: number;
  readonly at: Point;
}

export const ballRadius = 0.36;
/** A finger need not hit the ball itself. */
const reach = 0.45;
/** What moves less is a tap, which changes nothing. */
const slop = 0.3;
/** The least distance between two points of a line. */
const grain = 0.08;

/** How often somebody joins a pair who thinks ahead: even then a line has to give way at times, the more there are. */
export const joinsNeeded = ({ lines }: ConnectBallsLevel): number => 1.4 * lines.length - 0.9;

export const ballsOf = ({ lines, width }: ConnectBallsLevel): Ball[] =>
  lines
    .flatMap((route, line) =>
      [route[0]!, route.at(-1)!].map(cell => ({ cell, line, ...centreOf(cell, width) })),
    )
    .sort((a, b) => a.cell - b.cell);

export const ballAt = (balls: readonly Ball[], finger: Point): Ball | undefined =>
  balls.find(ball => distance(ball, finger) <= reach);

const partnerOf = (balls: readonly Ball[], { line, cell }: Ball): Ball =>
  balls.find(ball => ball.line === line && ball.cell !== cell)!;

export const beginStroke = (from: Ball, touch: Point): Stroke => ({ from, touch, points: [middleOf(from)] });

export const isUnderWay = ({ points }: Stroke): boolean => points.length > 1;

/** The stroke after the finger has moved on. */
export function follow(stroke: Stroke, finger: Point): Stroke {
  const { from, touch, points } = stroke;
  if (!isUnderWay(stroke)) {
    const hasLeft = distance(from, finger) > ballRadius && distance(touch, finger) > slop;
    return hasLeft ? { ...stroke, points: [...points, finger] } : stroke;
  }
  const isClose = points.length > 2 && distance(points.at(-2)!, finger) < grain;
  return { ...stroke, points: [...(isClose ? points.slice(0, -1) : points), finger] };
}

/** The stroke led into the middle of the ball's partner, once it touches that. */
export function arrive({ from, points }: Stroke, balls: readonly Ball[]): Curve | undefined {
  const partner = partnerOf(balls, from);
  const isThere =
    points.length > 1 && distanceToSegment(partner, points.at(-2)!, points.at(-1)!) <= ballRadius;
  return isThere ? [...points, middleOf(partner)] : undefined;
}

/** The first thing that a line of a pair runs into. The whole way counts, so no finger is too fast. */
export function findObstacle(
  line: number,
  curve: Curve,
  balls: readonly Ball[],
  lines: readonly (Curve | undefined)[],
): Obstacle | undefined {
  const foreign = balls.filter(ball => ball.line !== line);
  for (let i = 1; i < curve.length; i++) {
    const way = curve.slice(i - 1, i + 1);
    const ball = foreign.find(place => distanceToSegment(place, way[0]!, way[1]!) < ballRadius);
    const hit = ball?.line ?? linesInTheWay(line, way, lines)[0];
    if (hit !== undefined) return { line: hit, at: way[1]! };
  }
  return undefined;
}

/** The numbers of the other lines that a curve crosses or touches. */
export const linesInTheWay = (line: number, curve: Curve, lines: readonly (Curve | undefined)[]): number[] =>
  lines.flatMap((other, i) => (other && i !== line && curvesMeet(curve, other) ? i : []));

function curvesMeet(one: Curve, other: Curve): boolean {
  for (let i = 1; i < one.length; i++) {
    for (let j = 1; j < other.length; j++) {
      if (segmentsMeet(one[i - 1]!, one[i]!, other[j - 1]!, other[j]!)) return true;
    }
  }
  return false;
}

const pointsPerCell = 12;

/** A line through the middles of cells, with round corners. */
export function curveAlong(route: Route, width: number): Curve {
  const middles = route.map(cell => centreOf(cell, width));
  const curve = middles.flatMap((middle, i) => {
    const from = between(middles[i - 1] ?? middle, middle, 0.5);
    const to = between(middle, middles[i + 1] ?? middle, 0.5);
    return Array.from({ length: pointsPerCell }, (_, point) => {
      const part = point / pointsPerCell;
      return between(between(from, middle, part), between(middle, to, part), part);
    });
  });
  return [...curve, middles.at(-1)!];
}

const middleOf = ({ x, y }: Ball): Point => ({ x, y });
