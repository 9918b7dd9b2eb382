import { expect, it } from 'vitest';
import type { LanguageTag } from '../../../data/languages';
import { showTexts } from '../../../data/texts';
import { writeLine } from './handwriting';

it.each<[LanguageTag, boolean]>([
  ['en-US', false],
  ['he-IL', false],
  ['ar-AR', true],
])('has a drawing for each character in %s. Right to left: %s', (tag, isFromRight) => {
  showTexts(tag, {}, {});
  const words = writeLine('1234567890 - 7 = -7');
  expect(words.flatMap(({ signs }) => signs).every(({ stroke }) => stroke)).toBe(true);
  const [first, last] = [words[0]!, words.at(-1)!];
  expect(first.from > last.to).toBe(isFromRight);
  const [minus] = words[1]!.signs;
  const minusOfResult = last.signs.find(({ stroke }) => stroke === minus!.stroke)!;
  expect(minusOfResult.x === Math.max(...last.signs.map(({ x }) => x))).toBe(isFromRight);
});
