import type { Figure } from '../../src/assessments/pictures/figures';
import type { ShapeName } from '../../src/assessments/pictures/figures/outlines';
import type { Fill } from '../../src/assessments/pictures/figures/shapes';
import { range } from './draft';
import type { Course, MatrixPlan, Varied } from './matrix';

const fills: Fill[] = ['empty', 'full', 'striped'];
const smallFills: Fill[] = ['empty', 'full', 'dotted'];
const angles = range(8).map(i => i * 45);

const fill = (course: Course, values = fills): Varied => ({ values, course, scale: 'name' });
const turn = (course: Course): Varied => ({ values: angles, course, scale: 'angle' });
const shape = (course: Course, values: ShapeName[]): Varied => ({ values, course, scale: 'name' });
const count = (course: Course): Varied => ({ values: range(9).map(i => i + 1), course, scale: 'amount' });

/** One shape that turns. */
export const turningShape = (name: ShapeName, fillCourse: Course, turnCourse: Course): MatrixPlan => ({
  varied: [fill(fillCourse), turn(turnCourse)],
  draw: ([fill, turn]) => ({ type: 'shapes', shape: name, fill: fill as Fill, turn: turn as number }),
});

/** One shape in three fills. */
export const filledShapes = (names: ShapeName[], fillCourse: Course, shapeCourse: Course): MatrixPlan => ({
  varied: [fill(fillCourse), shape(shapeCourse, names)],
  draw: ([fill, shape]) => ({ type: 'shapes', shape: shape as ShapeName, fill: fill as Fill }),
});

/** Up to nine small shapes. */
export const countedShapes = (name: ShapeName, fillCourse: Course, countCourse: Course): MatrixPlan => ({
  varied: [fill(fillCourse, smallFills), count(countCourse)],
  draw: ([fill, count]) => ({ type: 'shapes', shape: name, fill: fill as Fill, count: count as number }),
});

/** A shape in another one. */
export const nestedShapes = (
  outer: ShapeName[],
  inner: ShapeName[],
  [outerCourse, innerCourse, fillCourse]: [Course, Course, Course],
): MatrixPlan => ({
  varied: [
    shape(outerCourse, outer),
    shape(innerCourse, inner),
    fill(fillCourse, ['full', 'empty', 'dotted']),
  ],
  draw: ([shape, inside, fill]): Figure => ({
    type: 'shapes',
    shape: shape as ShapeName,
    fill: 'empty',
    inside: { shape: inside as ShapeName, fill: fill as Fill },
  }),
});
