import { type Signal, signal } from '@preact/signals';
import type { AdReason } from '../../ads/ads';
import type { GameController } from '../session/GameController';
import { requestGameReward } from '../session/reward';

/** The player sees what a tool has done before it can be used again: two quick taps are meant as one. */
const workTime = 400;

/** The uses that a tool has left. When there are none, an ad grants one more. */
export class ToolStock {
  private readonly used = signal(false);
  private isAtWork = false;

  constructor(
    private readonly session: GameController,
    private readonly left: Signal<number>,
    private readonly reason: AdReason,
  ) {}

  /** Follows like a signal. */
  get count(): number {
    return this.left.value;
  }

  /** Follows like a signal. */
  get wasUsed(): boolean {
    return this.used.value;
  }

  /**
   * A tap on the tool. `use` may answer false: there was nothing to use it on, and that costs nothing. An empty tool is
   * refilled first, then used at once where `usesRefill` says so.
   */
  async tap(use: () => unknown, usesRefill = false): Promise<void> {
    if (this.isAtWork) return;
    this.isAtWork = true;
    const isReady = this.left.peek() > 0 || ((await this.refill()) && usesRefill);
    if (isReady && use() !== false) this.take();
    this.session.scope.after(workTime, () => {
      this.isAtWork = false;
    });
  }

  private take(): void {
    this.used.value = true;
    this.left.value--;
  }

  /** True when the player has earned one more. */
  private async refill(): Promise<boolean> {
    if (!this.session.acceptsMoves) return false;
    const isGranted = await requestGameReward(this.session, this.reason);
    if (isGranted) this.left.value++;
    return isGranted;
  }
}

const stocks = new WeakMap<GameController, Map<string, ToolStock>>();

/** A tool that every level brings anew. Its count lasts through the rounds of the level. */
export function levelStock(
  session: GameController,
  name: string,
  reason: AdReason = 'hint',
  atStart = 1,
): ToolStock {
  const ofLevel = stocks.get(session) ?? new Map<string, ToolStock>();
  stocks.set(session, ofLevel);
  let stock = ofLevel.get(name);
  if (!stock) {
    stock = new ToolStock(session, signal(atStart), reason);
    ofLevel.set(name, stock);
  }
  return stock;
}
