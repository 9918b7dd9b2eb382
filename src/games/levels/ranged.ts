import { isRecord } from '../../base/read';

type Scalar = string | number | boolean;

/** A setting for the levels from `startLevel` up to, but without, `endLevel`, counted from 0. */
export interface LevelRangedValue {
  startLevel: number;
  endLevel: number;
  value: unknown;
}

const segmentForm = /^\s*(.*?)\s*\(\s*(\d+)\s*:\s*(\d+)\s*\)\s*$/;
const integerForm = /^([+-]?\d+|0x[\da-f]+)$/i;
const realForm = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Reads "0.2(0:10)-0.5(10:50)" or a list of ranges. What is neither gives no ranges. */
export function parseLevelRangedValues(setting: unknown): LevelRangedValue[] {
  if (typeof setting === 'string') return setting.split('-').flatMap(parseLevelRangeSegment);
  if (!Array.isArray(setting)) return [];
  return setting.filter(isRecord).map(({ startLevel, endLevel, value }) => ({
    startLevel: toIntOrZero(startLevel),
    endLevel: toIntOrZero(endLevel),
    value,
  }));
}

/** The number that a setting gives for a level. A level outside of all ranges gets the first one's. */
export function resolveLevelRangedNumber(setting: unknown, level: number): number | undefined {
  if (typeof setting === 'number') return setting;
  const ranges = parseLevelRangedValues(setting);
  const range =
    ranges.find(({ startLevel, endLevel }) => startLevel <= level && level < endLevel) ?? ranges[0];
  if (typeof range?.value === 'number') return range.value;
  return typeof range?.value === 'string' ? readNumber(range.value) : undefined;
}

function parseLevelRangeSegment(text: string): LevelRangedValue[] {
  const [, value, start, end] = segmentForm.exec(text) ?? [];
  if (value === undefined) return [];
  return [{ startLevel: Number(start), endLevel: Number(end), value: parseRangeValueText(value) }];
}

function parseRangeValueText(text: string): Scalar | Scalar[] {
  return text.includes(',')
    ? text.split(',').map(item => parseScalarText(item.trim()))
    : parseScalarText(text);
}

function parseScalarText(text: string): Scalar {
  if (text === 'true' || text === 'false') return text === 'true';
  return readNumber(text) ?? text;
}

function readNumber(text: string): number | undefined {
  const trimmed = text.trim();
  return integerForm.test(trimmed) || realForm.test(trimmed) ? Number(trimmed) : undefined;
}

function toIntOrZero(value: unknown): number {
  if (typeof value === 'number') return Math.trunc(value);
  return typeof value === 'string' && integerForm.test(value.trim()) ? Number(value) : 0;
}
