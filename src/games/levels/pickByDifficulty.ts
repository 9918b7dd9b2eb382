/** What makes a candidate hard: each score grows with the difficulty. Only its order and distances among the candidates count. */
export type Scores<Candidate> = Readonly<Record<string, (candidate: Candidate) => number>>;

/**
 * Makes `limit` candidates and returns the one that stands at `target` between the easiest (0) and the hardest (1) of
 * them. `weights` go by the names of the scores and may hold more; a score without one counts in full.
 */
export function pickByDifficulty<Candidate>(
  make: () => Candidate,
  scores: Scores<Candidate>,
  weights: Readonly<Record<string, unknown>>,
  target: number,
  limit = 200,
): Candidate {
  return nearestToDifficulty(Array.from({ length: limit }, make), scores, weights, target);
}

/** The same choice among candidates that are there already. Of equals, the first one wins. */
export function nearestToDifficulty<Candidate>(
  candidates: readonly Candidate[],
  scores: Scores<Candidate>,
  weights: Readonly<Record<string, unknown>>,
  target: number,
): Candidate {
  if (candidates.length === 0) throw new Error('no candidates');
  const totals = candidates.map(() => 0);
  for (const [name, score] of Object.entries(scores)) {
    const weight = typeof weights[name] === 'number' ? weights[name] : 1;
    for (const [i, value] of normalise(candidates.map(score)).entries()) totals[i]! += value * weight;
  }
  let [best, least] = [0, Number.POSITIVE_INFINITY];
  for (const [i, value] of normalise(totals).entries()) {
    const distance = Math.abs(value - target);
    if (distance < least) [best, least] = [i, distance];
  }
  return candidates[best]!;
}

/** Those that the player hasn't seen yet; all of them where none is left. */
export function unseenOf<Candidate>(
  candidates: readonly Candidate[],
  wasShown: (candidate: Candidate) => boolean,
): readonly Candidate[] {
  const unseen = candidates.filter(candidate => !wasShown(candidate));
  return unseen.length > 0 ? unseen : candidates;
}

/** Spreads values over 0 to 1. Equal ones all stand in the middle. */
function normalise(values: readonly number[]): number[] {
  const low = Math.min(...values);
  const span = Math.max(...values) - low;
  return values.map(value => (span > 0 ? (value - low) / span : 0.5));
}
