import { expect, test } from 'vitest';
import { sceneRecipes } from './recipes';

const luminance = (hex: string) => {
  const [r, g, b] = [1, 3, 5].map(at => {
    const part = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r! + 0.7152 * g! + 0.0722 * b!;
};

test('white header text is readable on every scene, clouds included', () => {
  const pale = Object.entries(sceneRecipes).filter(([, { air }]) => 1.05 / (luminance(air[0]) + 0.05) < 5.5);
  expect(pale.map(([game]) => game)).toEqual([]);
});
