import { describe, expect, it } from 'vitest';
import { cellAt, wayBetween } from './pointer';

const at = (x: number, y: number) => ({ x, y, width: 300, height: 300 });

describe('a fast stroke', () => {
  it('touches every cell on its way', () => {
    const passed = new Set(wayBetween(at(5, 50), at(295, 50), 6).map(place => cellAt(place, 10, 3)?.index));
    expect([...passed]).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
  });

  it('ends where the finger is, also when it stands still', () => {
    expect(wayBetween(at(0, 0), at(100, 70), 6).at(-1)).toEqual(at(100, 70));
    expect(wayBetween(at(4, 4), at(4, 4), 6)).toEqual([at(4, 4)]);
  });

  it('finds no cell beside the board', () => {
    for (const place of [at(-1, 10), at(10, -1), at(300, 10), at(10, 300)])
      expect(cellAt(place, 3, 3)).toBeUndefined();
  });
});
