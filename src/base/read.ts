/** Reads a value from outside: the typed value, or undefined where it isn't one. */
export type Reader<T> = (value: unknown) => T | undefined;

export const asBoolean: Reader<boolean> = value => (typeof value === 'boolean' ? value : undefined);
export const asText: Reader<string> = value => (typeof value === 'string' ? value : undefined);
export const asNumber: Reader<number> = value =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined;
export const asCount: Reader<number> = value =>
  typeof value === 'number' && Number.isInteger(value) && value >= 0 ? value : undefined;
/** A count that can't be higher: more is damage, or a lie, on which the app would reckon for ever. */
export const countUpTo =
  (most: number): Reader<number> =>
  value =>
    asCount(value) === undefined || (value as number) > most ? undefined : (value as number);

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const oneOf =
  <const T extends string>(names: readonly T[]): Reader<T> =>
  value =>
    names.find(name => name === value);

/** Keeps the good items; a bad one costs only itself. */
export const listOf =
  <T>(item: Reader<T>): Reader<T[]> =>
  value =>
    Array.isArray(value) ? value.map(item).filter(read => read !== undefined) : undefined;

/** Keeps the good entries under known names; a bad one costs only itself. */
export const mapOf =
  <K extends string, T>(names: readonly K[], item: Reader<T>): Reader<Partial<Record<K, T>>> =>
  value => {
    if (!isRecord(value)) return undefined;
    const read: Partial<Record<K, T>> = {};
    for (const name of names) {
      const entry = item(value[name]);
      if (entry !== undefined) read[name] = entry;
    }
    return read;
  };
