import type { Interpretation, TestContent } from '../content';
import type { TestAnswerRecord } from '../model/records';

/** One result, or two that are equally strong; else why none can be named. */
export type Verdict = readonly Interpretation[] | 'even' | 'little';

/** The category that is named where none of the others is. */
const hardlyAny = 'hardlyAny';
/** Neither agreed nor disagreed. */
const undecided = 3;

/** What a test says to these results: by the strongest category, else by the band that the score lies in. */
export function interpret(
  { bank, interpretation }: Pick<TestContent, 'bank' | 'interpretation'>,
  { score = 0, categoryScoreMap: sums }: Partial<TestAnswerRecord> = {},
): Verdict {
  if (bank?.answerType === 'scale' && sums) {
    const agreementWith = (category: string) =>
      (sums[category] ?? 0) / bank.questions.filter(({ code }) => code === category).length;
    const top = Math.max(...bank.categories.map(agreementWith));
    const strongest = bank.categories.filter(category => agreementWith(category) === top);
    const none = interpretation[hardlyAny];
    // It describes somebody as well, and not those who have denied it too.
    if (none && top >= undecided && strongest.includes(hardlyAny)) return [none];
    if (top <= undecided) return 'little';
    return strongest.length > 2 ? 'even' : strongest.map(category => interpretation[category]!);
  }
  // Agreement goes from 1 to 5, its bands from 20 to 100.
  const reached = bank?.answerType === 'multipleChoice' ? score : score * 20;
  const bands = Object.entries(interpretation);
  const band = bands.findLast(([from]) => Number(from) <= reached) ?? bands[0];
  return band ? [band[1]] : [];
}
