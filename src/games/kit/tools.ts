import { type Signal, signal } from '@preact/signals';
import type { AdReason } from '../../ads/ads';
import type { GameController } from '../session/GameController';
import { requestGameReward } from '../session/reward';

/** The uses that a tool has left. When there are none, an ad grants one more. */
export class ToolStock {
  private readonly used = signal(false);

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

  take(): void {
    this.used.value = true;
    this.left.value = Math.max(0, this.left.peek() - 1);
  }

  /** True when the player has earned one more. */
  async refill(): Promise<boolean> {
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
