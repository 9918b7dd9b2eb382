import type { Interpretation, TestContent } from '../content';
import type { TestAnswerRecord } from '../model/records';

/** What a test says to these results: by the strongest category, else by the band that the score lies in. */
export function selectTestInterpretation(
  { bank, interpretation }: Pick<TestContent, 'bank' | 'interpretation'>,
  { score = 0, categoryScoreMap }: Partial<TestAnswerRecord> = {},
): Interpretation | undefined {
  const entries = Object.entries(interpretation);
  if (categoryScoreMap) {
    const top = Math.max(...Object.values(categoryScoreMap));
    const category = Object.keys(categoryScoreMap).find(name => categoryScoreMap[name] === top);
    return interpretation[category ?? ''] ?? entries[0]?.[1];
  }
  // Agreement goes from 1 to 5, its bands from 20 to 100.
  const reached = bank?.answerType === 'multipleChoice' ? score : score * 20;
  const band = entries.findLast(([from]) => Number(from) <= reached) ?? entries[0];
  return band?.[1];
}
