/** What the configuration makes of one level: read once at its start. */
export interface LevelRules {
  /** Seconds allowed. Without it the clock only counts what was played. */
  readonly timeLimit?: number;
  /** Without it mistakes cost no lives. */
  readonly lives?: number;
  /** For a right answer or a solved level. */
  readonly points: number;
  /** Added for a wrong answer: zero or less. */
  readonly penalty: number;
  /** Added for each gain, or loss, that came right before one of its kind. */
  readonly pointsPerGain?: number;
  readonly pointsPerLoss?: number;
  readonly pointsPerSecondLeft: number;
}
