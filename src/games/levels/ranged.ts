import { isRecord } from '../../base/read';
import { type LevelRange, lenientInt, rangeAt } from '../../config/levelRanges';

type Scalar = string | number | boolean;

interface LevelRangedValue extends LevelRange {
  value: unknown;
}

const segmentForm = /^\s*(.*?)\s*\(\s*(\d+)\s*:\s*(\d+)\s*\)\s*$/;
const numberForm = /^([+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?|0x[\da-f]+)$/i;

/** Reads "0.2(0:10)-0.5(10:50)" or a list of ranges. What is neither gives no ranges. */
export function parseLevelRangedValues(setting: unknown): LevelRangedValue[] {
  if (typeof setting === 'string') return setting.split('-').flatMap(parseLevelRangeSegment);
  if (!Array.isArray(setting)) return [];
  return setting.filter(isRecord).map(({ startLevel, endLevel, value }) => ({
    startLevel: lenientInt(startLevel),
    endLevel: lenientInt(endLevel),
    value,
  }));
}

/** The number that a setting gives for a level. A level outside of all ranges gets the first one's. */
export function resolveLevelRangedNumber(setting: unknown, level: number): number | undefined {
  if (typeof setting === 'number') return setting;
  const ranges = parseLevelRangedValues(setting);
  const range = rangeAt(ranges, level) ?? ranges[0];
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
  return numberForm.test(trimmed) ? Number(trimmed) : undefined;
}
