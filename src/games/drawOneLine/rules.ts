import { distance, type Edge, endOf, isSame, type Point, startOf } from './outline';

/** The part of the stroke that lies on one edge. */
export interface Leg {
  readonly edge: number;
  /** Drawn from the edge's first point towards its last. */
  readonly forward: boolean;
  /** How many of the edge's points are drawn. Only the last leg has some left. */
  readonly drawn: number;
}

export type Stroke = readonly Leg[];

/** A new edge is chosen once more than this part of the present one is drawn, … */
const mostly = 0.6;
/** … and may be changed for another as long as less than this part of it is, … */
const barely = 0.2;
/** … or less than this, in the first half: where lines part at a sharp angle, a finger wobbles from one to the other. */
const undecided = 55;
/** How far along a line its nearest point is looked for: a finger that cuts a corner doesn't draw what it left out. */
const sight = 80;
/** So near to its end, a line counts as drawn to the end. */
const endReach = 14;
/** Fast fingers are followed in steps as small as this. */
const stride = 5;
/** What may be missing at the end of the last line. */
const allowance = 2;

/** A dead end costs this part of the points that are left, … */
const dearest = 0.45;
/** … and less in a picture with more lines than these, which nobody sees ahead. */
const foreseen = 8;

export const priceOfDeadEnd = ({ length }: readonly Edge[], pointsLeft: number): number =>
  Math.round(pointsLeft * dearest * Math.min(1, (foreseen / length) ** 1.5));

const entryOf = (edge: Edge, forward: boolean) => (forward ? startOf(edge) : endOf(edge));
const exitOf = (edge: Edge, forward: boolean) => entryOf(edge, !forward);

/** The edge on which a finger comes down. */
export function nearestEdge(edges: readonly Edge[], finger: Point): number {
  let best = { edge: 0, gap: Number.POSITIVE_INFINITY };
  edges.forEach(({ points }, edge) => {
    for (const point of points) {
      const gap = distance(point, finger);
      if (gap < best.gap) best = { edge, gap };
    }
  });
  return best.edge;
}

/** Draws a leg up to the point nearest to the finger, looked for around what is drawn of it. */
function reach(edges: readonly Edge[], leg: Leg, finger: Point): { leg: Leg; gap: number } {
  const { points } = edges[leg.edge]!;
  const last = points.length - 1;
  const at = (drawn: number) => points[leg.forward ? drawn - 1 : last - drawn + 1]!;
  const furthest = Math.min(points.length, leg.drawn + sight);
  let best = { drawn: leg.drawn, gap: Number.POSITIVE_INFINITY };
  for (let drawn = Math.max(1, leg.drawn - sight); drawn <= furthest; drawn++) {
    const gap = distance(at(drawn), finger);
    if (gap < best.gap) best = { drawn, gap };
  }
  const isAtEnd = furthest === points.length && distance(at(points.length), finger) < endReach;
  return { leg: { ...leg, drawn: isAtEnd ? points.length : best.drawn }, gap: best.gap };
}

function begin(edges: readonly Edge[], edge: number, finger: Point): Stroke {
  const { points } = edges[edge]!;
  let nearest = 0;
  points.forEach((point, i) => {
    if (distance(point, finger) < distance(points[nearest]!, finger)) nearest = i;
  });
  const [toStart, toEnd] = [distance(finger, points[0]!), distance(finger, points.at(-1)!)];
  const forward = toStart === toEnd ? nearest < points.length / 2 : toStart < toEnd;
  return [{ edge, forward, drawn: forward ? nearest + 1 : points.length - nearest }];
}

function step(edges: readonly Edge[], stroke: Stroke, finger: Point): Stroke {
  const before = stroke.slice(0, -1);
  const leg = stroke.at(-1)!;
  const edge = edges[leg.edge]!;
  const own = reach(edges, leg, finger);
  let best: { gap: number; stroke: Stroke } = { gap: own.gap, stroke: [...before, own.leg] };
  const consider = (kept: Stroke, next: Leg) => {
    const reached = reach(edges, next, finger);
    if (reached.gap < best.gap) best = { gap: reached.gap, stroke: [...kept, reached.leg] };
  };
  const branch = (joint: Point, kept: Stroke) => {
    edges.forEach((other, i) => {
      if (kept.some(({ edge: drawn }) => drawn === i)) return;
      if (isSame(startOf(other), joint)) consider(kept, { edge: i, forward: true, drawn: 1 });
      if (isSame(endOf(other), joint)) consider(kept, { edge: i, forward: false, drawn: 1 });
    });
  };
  const { length } = edge.points;
  const part = leg.drawn / length;
  if (part > mostly) branch(exitOf(edge, leg.forward), [...before, { ...leg, drawn: length }]);
  if (part < barely || leg.drawn < Math.min(undecided, length / 2)) {
    branch(entryOf(edge, leg.forward), before);
    const previous = before.at(-1);
    if (previous) consider(before.slice(0, -1), previous);
  }
  return best.stroke;
}

/** The stroke after the finger has moved on. An empty one begins on the edge where the finger came down. */
export function follow(
  edges: readonly Edge[],
  stroke: Stroke,
  firstEdge: number,
  from: Point,
  to: Point,
): Stroke {
  const steps = Math.max(1, Math.ceil(distance(from, to) / stride));
  let drawn = stroke;
  for (let i = 1; i <= steps; i++) {
    const finger = { x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps };
    drawn = drawn.length ? step(edges, drawn, finger) : begin(edges, firstEdge, finger);
    if (isComplete(edges, drawn)) break;
  }
  return drawn;
}

/** The edges that can follow whole ones, each drawn a little way. Before the first, that is every edge from both sides. */
export function waysOn(edges: readonly Edge[], whole: Stroke): Leg[] {
  const last = whole.at(-1);
  const joint = last && exitOf(edges[last.edge]!, last.forward);
  return edges.flatMap((edge, i) => {
    if (whole.some(leg => leg.edge === i)) return [];
    const drawn = Math.min(30, Math.ceil(edge.points.length / 2));
    return [true, false]
      .filter(forward => !joint || isSame(entryOf(edge, forward), joint))
      .map(forward => ({ edge: i, forward, drawn }));
  });
}

/** Every edge is drawn, but for a point or two of the last one. */
export function isComplete(edges: readonly Edge[], stroke: Stroke): boolean {
  const last = stroke.at(-1);
  return (
    stroke.length === edges.length && !!last && last.drawn + allowance >= edges[last.edge]!.points.length
  );
}

/** Where the stroke ends now. */
export function tipOf(edges: readonly Edge[], stroke: Stroke): Point | undefined {
  const leg = stroke.at(-1);
  if (!leg) return undefined;
  const { points } = edges[leg.edge]!;
  return points[leg.forward ? leg.drawn - 1 : points.length - leg.drawn];
}

/** The places, in order, where the stroke went from one edge to the next. */
export function jointsOf(edges: readonly Edge[], stroke: Stroke): Point[] {
  return stroke.slice(1).map(({ edge, forward }) => entryOf(edges[edge]!, forward));
}
