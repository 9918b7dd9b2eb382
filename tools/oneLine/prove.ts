import { createRandom } from '../../src/base/random';
import {
  canvas,
  countMeetings,
  joinEdges,
  type Point,
  readOutline,
} from '../../src/games/drawOneLine/outline';
import type { PictureData } from '../../src/games/drawOneLine/picture';
import { follow, isComplete, nearestEdge, type Stroke } from '../../src/games/drawOneLine/rules';
import { findTour } from '../../src/games/drawOneLine/tour';

/** Plays the picture with a finger that trembles by some units and is seen only every so often. */
function playsThrough(edges: ReturnType<typeof joinEdges>, tremble: number, stride: number): boolean {
  const random = createRandom(7);
  const way = findTour(edges).flatMap(({ edge, forward }) => {
    const { points } = edges[edge]!;
    return forward ? points : [...points].reverse();
  });
  const shaken = ({ x, y }: Point) => ({
    x: x + (random.next() - 0.5) * 2 * tremble,
    y: y + (random.next() - 0.5) * 2 * tremble,
  });
  let finger = way[0]!;
  const first = nearestEdge(edges, finger);
  let stroke: Stroke = [];
  for (let i = stride; i < way.length + stride; i += stride) {
    const next = i < way.length ? shaken(way[i]!) : way.at(-1)!;
    stroke = follow(edges, stroke, first, finger, next);
    finger = next;
  }
  return isComplete(edges, stroke);
}

/** What keeps a stored picture from being played, as the game itself reads it. */
export function findFaults({ outline, paint }: PictureData): string[] {
  const faults: string[] = [];
  const commands = readOutline(outline);
  const meetings = [...countMeetings(commands).values()];
  const odd = meetings.filter(count => count % 2).length;
  if (odd > 2) faults.push(`${odd} odd meetings`);
  if (commands.some(({ points }) => points.length < 3)) faults.push('a line without length');
  const points = commands.flatMap(edge => edge.points);
  const margin = 8;
  const isOutside = ({ x, y }: Point) =>
    x < margin || y < margin || x > canvas.width - margin || y > canvas.height - margin;
  if (points.some(isOutside)) faults.push('runs over the edge');
  const edges = joinEdges(commands);
  if (findTour(edges).length === 0) faults.push('no stroke draws it all');
  for (const [tremble, stride] of [
    [0, 2],
    [3, 12],
    [5, 30],
  ]) {
    if (!playsThrough(edges, tremble!, stride!))
      faults.push(`a finger fails (trembling ${tremble}, steps of ${stride})`);
  }
  const places = new Set(points.map(({ x, y }) => `${Math.round(x / 2)} ${Math.round(y / 2)}`));
  const isTraced = ({ x, y }: Point) =>
    [-1, 0, 1].some(dx =>
      [-1, 0, 1].some(dy => places.has(`${Math.round(x / 2) + dx} ${Math.round(y / 2) + dy}`)),
    );
  const shapes = paint.map(layer => ('border' in layer ? layer.border : layer.d));
  if (new Set(shapes).size < shapes.length) faults.push('painted twice');
  for (const layer of paint) {
    if (!('border' in layer)) continue;
    const border = readOutline(layer.border).flatMap(edge => edge.points);
    if (!border.every(isTraced)) faults.push('a colour leaves the lines');
  }
  return faults;
}
