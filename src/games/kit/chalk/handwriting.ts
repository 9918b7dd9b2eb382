import { languageOf } from '../../../data/languages';
import { language } from '../../../data/texts';
import { type Sign, strokeOf } from '../../../ui/art/games/glyphs';

/** How wide a sign is, in a line that is 12 units high. */
const widths: Record<string, number> = { 1: 3.4, '+': 9, '-': 9, x: 6.8, '/': 4.8, '=': 8.4 };
const usualWidth = 7.8;
const betweenSigns = 2.6;
const betweenWords = 4.6;
/** No two signs of a hand stand quite alike. */
const turns = [-3, 2, -1, 3, -2, 1];

export interface WrittenSign {
  stroke: string;
  x: number;
  turn: number;
}

export interface WrittenWord {
  signs: WrittenSign[];
  /** Where it begins and ends. */
  from: number;
  to: number;
}

/**
 * The words of a line in their order, each with its place. With Arabic digits a line begins at its right, and a minus
 * stands at the right of its number.
 */
export function writeLine(text: string): WrittenWord[] {
  const isFromRight = languageOf(language.value) === 'ar';
  const words = text.split(' ');
  let end = -betweenWords;
  let count = 0;
  const written = (isFromRight ? words.reverse() : words).map(word => {
    const from = end + betweenWords;
    end = from - betweenSigns;
    const signs = [...(isFromRight ? word.replace(/^-(\d+)$/, '$1-') : word)].map(sign => {
      const width = widths[sign] ?? usualWidth;
      const x = end + betweenSigns + width / 2;
      end = x + width / 2;
      const stroke = strokeOf((sign === 'x' ? '×' : sign) as Sign);
      return { stroke, x, turn: turns[count++ % turns.length]! };
    });
    return { signs, from, to: end };
  });
  return isFromRight ? written.reverse() : written;
}
