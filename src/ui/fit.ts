/** A word that a line may break before. Widths are those at a font size of 1. */
export interface Word {
  width: number;
  /** The white space before it, which a line break swallows. */
  gap: number;
}

export interface FitRequest {
  /** One list of words for each paragraph. */
  paragraphs: readonly (readonly Word[])[];
  width: number;
  height: number;
  /** As a multiple of the font size. */
  lineHeight: number;
  maxLines: number;
  /** The size wished for; nothing is drawn larger. */
  fontSize: number;
  minFontSize: number;
  stepGranularity: number;
  /** Whether a word may be broken where it is wider than the line. */
  wrapWords: boolean;
}

/** The largest font size, in whole steps, at which a text fits its box; the smallest one where none does. */
export function fitFontSize(request: FitRequest): { fontSize: number; overflows: boolean } {
  const { fontSize, minFontSize, stepGranularity: step } = request;
  if (fits(request, fontSize)) return { fontSize, overflows: false };
  const lowest = Math.floor(Math.min(minFontSize, fontSize) / step);
  let low = lowest;
  let high = Math.ceil(fontSize / step) - 1;
  while (low <= high) {
    const middle = Math.floor((low + high) / 2);
    if (fits(request, middle * step)) low = middle + 1;
    else high = middle - 1;
  }
  return { fontSize: Math.max(high, lowest) * step, overflows: high < lowest };
}

/** Measured widths are this many pixels off what the browser lays out. */
const blur = 0.5;

function fits({ paragraphs, width, height, lineHeight, maxLines, wrapWords }: FitRequest, size: number) {
  let lines = 0;
  for (const words of paragraphs) {
    lines++;
    let used = 0;
    for (const word of words) {
      const wordWidth = word.width * size;
      const end = used + word.gap * size + wordWidth;
      if (used > 0 && end <= width - blur) {
        used = end;
        continue;
      }
      if (used > 0) lines++;
      used = wordWidth;
      if (wordWidth <= width + blur) continue;
      if (!wrapWords) return false;
      lines += Math.ceil(wordWidth / width) - 1;
      used = wordWidth % width;
    }
  }
  return lines <= maxLines && lines * lineHeight * size <= height + blur;
}

const breaksAnywhere = /[\u3040-\u30ff\u3400-\u9fff\uf900-\ufaff]/;
const breaksByDictionary = /[\u0e00-\u0e7f]/;

/** The pieces between which a line of the text may break. */
export function splitWords(paragraph: string): { text: string; spaced: boolean }[] {
  return paragraph
    .split(/\s+/)
    .filter(Boolean)
    .flatMap(word => splitWord(word).map((text, i) => ({ text, spaced: i === 0 })));
}

function splitWord(word: string): string[] {
  if (breaksAnywhere.test(word)) return [...word];
  if (breaksByDictionary.test(word)) {
    return [...new Intl.Segmenter('th', { granularity: 'word' }).segment(word)].map(part => part.segment);
  }
  return word.match(/[^-–]*[-–]+|[^-–]+$/g) ?? [word];
}
