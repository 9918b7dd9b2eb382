import { signal } from '@preact/signals';
import { distance, type Point } from '../levels/cells';
import { hoverHeight, keepOnBoard, placeOn, rodAt } from './layout';
import type { HanoiRound } from './round';

/** A touch that stays within this distance is a tap, however unsteady the finger is. */
const tapRadius = 24;

/** Lets the player drag rings, and tap rods. Positions are in units of the board. */
export class RingDrag {
  /** Position of the ring that follows the finger. */
  readonly held = signal<Point | undefined>(undefined);
  /** Index of the rod under the finger when it touched the board, or -1. */
  readonly touched = signal(-1);

  private start: Point = { x: 0, y: 0 };
  private maxDistance = 0;
  /** Position of the ring before it was touched. */
  private origin: Point | undefined;
  private wasRaised = false;

  constructor(private readonly round: HanoiRound) {}

  touch(finger: Point): void {
    this.start = finger;
    this.maxDistance = 0;
    this.origin = undefined;
    this.touched.value = rodAt(finger.x);
    this.wasRaised = this.round.raised.peek() === this.touched.peek();
  }

  move(finger: Point): void {
    this.maxDistance = Math.max(this.maxDistance, distance(this.start, finger));
    this.origin ??= this.pickUp();
    if (!this.origin) return;
    const { x, y } = this.origin;
    this.held.value = keepOnBoard({ x: x + finger.x - this.start.x, y: y + finger.y - this.start.y });
  }

  /** While another ring is raised, an unsteady tap must not pick up this one. */
  private pickUp(): Point | undefined {
    const { round } = this;
    const rod = this.touched.peek();
    const rings = round.rods.peek()[rod]!;
    const isOtherRaised = !this.wasRaised && round.raised.peek() !== -1;
    if (rings.length === 0 || (isOtherRaised && this.maxDistance < tapRadius)) return undefined;
    round.raise(rod);
    const place = placeOn(rod, rings.length - 1, round.ringCount);
    return this.wasRaised ? { ...place, y: hoverHeight } : place;
  }

  lift(): void {
    const held = this.held.peek();
    const rod = this.touched.peek();
    this.release();
    if (held && this.maxDistance >= tapRadius) this.round.put(rodAt(held.x));
    // A ring that was picked up by an unsteady tap stays raised.
    else if (!held || this.wasRaised) this.round.tap(rod);
  }

  cancel(): void {
    if (this.held.peek()) this.round.lower();
    this.release();
  }

  private release(): void {
    this.held.value = undefined;
    this.touched.value = -1;
  }
}
