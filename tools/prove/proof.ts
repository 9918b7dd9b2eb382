/** What a proof found out about a game's levels. */
export interface Report {
  /** How many levels were built and examined. */
  checked: number;
  /** One line for each broken promise, with the seed that shows it. */
  failures: string[];
  /** Figures worth reading: spread of difficulties, slowest level. */
  notes?: string[];
}

/**
 * Each file beside this one proves the content of one game: it exports a function `prove` that builds levels
 * for seeds 0 to `seeds - 1` over the game's difficulties and examines them with its own eyes, not the builder's.
 */
export type Prove = (seeds: number) => Report | Promise<Report>;
