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
  readonly score: number;
  readonly lives: number;
  readonly mistakeCount: number;
  readonly hasExtraLife: boolean;
  readonly secondsLeft: number;
  readonly elapsedSeconds: number;
  readonly correctCount: number;
  readonly wrongCount: number;
}
