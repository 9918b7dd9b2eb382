import { signal } from '@preact/signals';
import type { AdReason } from '../../ads/ads';
import { asCount } from '../../base/read';
import { stored } from '../../data/store';
import type { GameController } from '../session/GameController';
import { requestGameReward } from '../session/reward';

/** The uses that a tool has left. When there are none, an ad grants one more. */
export class ToolStock {
  private readonly used = signal(false);

  constructor(
    private readonly session: GameController,
    private readonly counter: { readonly value: number },
    private readonly write: (change: (count: number) => number) => void,
    private readonly reason: AdReason,
  ) {}

  /** Follows like a signal. */
  get count(): number {
    return this.counter.value;
  }

  /** Follows like a signal. */
  get wasUsed(): boolean {
    return this.used.value;
  }

  take(): void {
    this.used.value = true;
    this.write(count => Math.max(0, count - 1));
  }

  /** True when the player has earned one more. */
  async refill(): Promise<boolean> {
    if (!this.session.acceptsMoves) return false;
    const isGranted = await requestGameReward(this.session, this.reason);
    if (isGranted) this.write(count => count + 1);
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
    const count = signal(atStart);
    const write = (change: (count: number) => number) => {
      count.value = change(count.peek());
    };
    stock = new ToolStock(session, count, write, reason);
    ofLevel.set(name, stock);
  }
  return stock;
}

/** A tool whose count is kept from level to level, under a key of the game's own. */
export function storedStock(
  session: GameController,
  key: string,
  reason: AdReason = 'hint',
  atStart = 1,
): ToolStock {
  const count = stored('userInfoBox', key, atStart, asCount);
  return new ToolStock(session, count, change => count.update(change), reason);
}
