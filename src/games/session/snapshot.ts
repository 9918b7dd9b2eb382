/** What the player has made of a tool in this level. */
export interface ToolUse {
  readonly left: number;
  readonly wasUsed: boolean;
  readonly wasRefilled: boolean;
}

/** An attempt on its way, as plain data: a phone drops the page as it likes. */
export interface LevelSnapshot {
  readonly levelId: string;
  readonly level: unknown;
  /** What the round keeps. */
  readonly state: unknown;
  readonly tools: Readonly<Record<string, ToolUse>>;
  /** What answers have brought, before detours take their part. */
  readonly score: number;
  readonly moves: number;
  readonly lives: number;
  readonly mistakeCount: number;
  readonly hasExtraLife: boolean;
  readonly secondsLeft: number;
  readonly elapsedSeconds: number;
  readonly correctCount: number;
  readonly wrongCount: number;
}
