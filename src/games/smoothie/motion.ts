import type { Scope } from '../../base/scope';
import { wantsLessMotion } from '../../ui/art/motion/useMotion';
import { arc, at, drown } from './flights';
import { type FruitPlace, fruitSize, type Layout, type Spot } from './layout';
import { blendTime, dropTime, flightGap, flightTime, liftTime, shiftTime } from './timing';

const easeBoth = 'cubic-bezier(0.42, 0, 0.58, 1)';

export interface Scene {
  readonly layout: Layout;
  /** By the number of the piece. */
  readonly places: readonly FruitPlace[];
}

/**
 * For the page, tubes and fruits always stand where they belong. This lets them be seen on their way there, from
 * wherever they are seen now.
 */
export class BoardMotion {
  private last: Scene | undefined;
  /** Pixels of one unit of the board. */
  private unit = 1;

  constructor(
    private readonly scope: Scope,
    private readonly tubes: HTMLCollection,
    private readonly fruits: HTMLCollection,
  ) {}

  follow(scene: Scene): void {
    const { last, unit } = this;
    this.last = scene;
    this.unit = (this.fruits[0] as HTMLElement).offsetWidth / fruitSize;
    if (wantsLessMotion()) return;
    if (!last) this.dropIn(scene);
    else if (last.layout !== scene.layout) this.shift(last, scene, unit / this.unit);
    else this.move(last, scene);
  }

  /** Every fruit sinks into its juice. The one on top comes back to sit on the rim. */
  blend({ layout, places }: Scene): void {
    for (const [id, place] of places.entries()) {
      void this.scope.animate(this.fruits[id]!, drown(place, layout.tubes[place.tube]!), {
        duration: wantsLessMotion() ? 0 : blendTime,
        fill: 'forwards',
      });
    }
  }

  private dropIn({ places }: Scene): void {
    for (const [id, place] of places.entries()) {
      const above = { x: place.x, y: place.y - 40 };
      this.play(this.fruits[id]!, [at(above), at(place)], { duration: dropTime, easing: 'ease-in' });
    }
  }

  /** One more tube has come, and the others make room. */
  private shift(from: Scene, to: Scene, scale: number): void {
    const options = { duration: shiftTime, easing: easeBoth };
    const start = ({ x, y }: Spot) => at({ x: x * scale, y: y * scale }, scale);
    for (const [id, place] of from.places.entries())
      this.play(this.fruits[id]!, [start(place), at(to.places[id]!)], options);
    for (const [i, corner] of from.layout.tubes.entries())
      this.play(this.tubes[i]!, [start(corner), at(to.layout.tubes[i]!)], options);
  }

  private move(from: Scene, to: Scene): void {
    const ids = [...to.places.keys()];
    const isFlying = (id: number) => from.places[id]!.tube !== to.places[id]!.tube;
    // The fruit on top leaves first.
    const flying = ids.filter(isFlying).sort((a, b) => from.places[a]!.row - from.places[b]!.row);
    for (const [turn, id] of flying.entries()) {
      const [source, target] = [from.places[id]!, to.places[id]!];
      const { tubes } = to.layout;
      const way = arc(this.seen(id, source), target, tubes[source.tube]!, tubes[target.tube]!);
      this.play(this.fruits[id]!, way, {
        duration: flightTime,
        delay: turn * flightGap,
        easing: 'cubic-bezier(0.4, 0, 0.2, 1)',
        fill: 'backwards',
      });
    }
    for (const id of ids) {
      const [start, end] = [from.places[id]!, to.places[id]!];
      if (isFlying(id) || start.y === end.y) continue;
      this.play(this.fruits[id]!, [at(this.seen(id, start)), at(end)], {
        duration: liftTime,
        easing: easeBoth,
      });
    }
  }

  /** Where a fruit is on the screen, which may be half way to somewhere else. */
  private seen(id: number, place: Spot): Spot {
    const fruit = this.fruits[id]!;
    if (fruit.getAnimations().length === 0) return place;
    const { e: x, f: y } = new DOMMatrix(getComputedStyle(fruit).transform);
    return { x: x / this.unit, y: y / this.unit };
  }

  private play(element: Element, way: string[], options: KeyframeAnimationOptions): void {
    for (const running of element.getAnimations()) running.finish();
    void this.scope.animate(element, { transform: way }, options);
  }
}
