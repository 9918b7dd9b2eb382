import { strokes } from '../../ui/art/games/glyphs';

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

const strokeOf = (sign: string) => strokes[(sign === 'x' ? '×' : sign) as keyof typeof strokes];

/** The words of a line side by side, from 0 to the `to` of the last one. */
export function writeLine(text: string): WrittenWord[] {
  let end = -betweenWords;
  let count = 0;
  return text.split(' ').map(word => {
    const from = end + betweenWords;
    end = from - betweenSigns;
    const signs = [...word].map(sign => {
      const width = widths[sign] ?? usualWidth;
      const x = end + betweenSigns + width / 2;
      end = x + width / 2;
      return { stroke: strokeOf(sign), x, turn: turns[count++ % turns.length]! };
    });
    return { signs, from, to: end };
  });
}
