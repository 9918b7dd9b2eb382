import { computed, signal } from '@preact/signals';
import type { Scope } from '../base/scope';
import { totalScore } from '../data/score';
import { Flights } from '../games/kit/flights';
import { wantsLessMotion } from '../ui/art/motion/lessMotion';

/** Until the chest has sprung open. */
const opening = 320;
const coins = 7;
const apart = 70;

/** The user's points. Those from a chest count here once its first coin has arrived. */
export class Purse {
  /** Where coins fly to. */
  coin: HTMLElement | null = null;
  readonly points = computed(() => totalScore.value - this.onTheWay.value);
  private readonly onTheWay = signal(0);
  private readonly flights: Flights;

  constructor(private readonly scope: Scope) {
    this.flights = new Flights(scope);
  }

  /** To be told before the points are paid. */
  async receive(points: number, chest: Element): Promise<void> {
    this.onTheWay.value += points;
    if (!wantsLessMotion()) await this.sendCoins(chest.getBoundingClientRect());
    this.onTheWay.value -= points;
  }

  /** Settles with the first one. */
  private async sendCoins(from: DOMRect): Promise<void> {
    await this.scope.wait(opening);
    const coin = this.coin!;
    const { width, height } = coin.getBoundingClientRect();
    const flights = Array.from({ length: coins }, async (_, i) => {
      await this.scope.wait(i * apart);
      // They leave from all over the treasure.
      const x = from.x + from.width * (0.3 + 0.2 * (i % 3)) - width / 2;
      const y = from.y + from.height * 0.4 - height / 2;
      const start = new DOMRect(x, y, width, height);
      await this.flights.send(coin, { from: start, to: coin, time: 400, bow: 0.2 + 0.1 * (i % 3) });
    });
    await flights[0];
  }
}
