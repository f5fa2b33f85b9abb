// Data from a server, a message or the phone's storage may have any shape. These readers take a value or its JSON text
// and return what has the expected shape, otherwise undefined.

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record or a list. */
export function jsonIn(value: unknown): object | undefined {
  if (typeof value !== 'string') return typeof value === 'object' ? (value ?? undefined) : undefined;
  try {
    const read: unknown = JSON.parse(value);
    return typeof read === 'object' ? (read ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** The records of a list; its other elements are left out. */
export function listIn<Item = Record<string, unknown>>(value: unknown): Item[] | undefined {
  const list = jsonIn(value);
  return Array.isArray(list) ? (list.filter(isRecord) as Item[]) : undefined;
}

/** Like `listIn`, but undefined for an empty list. */
export function someIn<Item>(value: unknown): Item[] | undefined {
  const list = listIn<Item>(value);
  return list?.length ? list : undefined;
}

/** A record, any member of which may be missing. */
export function recordIn<Expected = Record<string, unknown>>(value: unknown): Partial<Expected> | undefined {
  const record = jsonIn(value);
  return isRecord(record) ? (record as Partial<Expected>) : undefined;
}

/** Reads settings as numbers, because some are sent as texts or as true. A missing setting is 0. */
export function numbersIn<Name extends string>(value: unknown, names: Record<Name, number>): Record<Name, number> {
  const given = recordIn(value) ?? {};
  const numbers = Object.keys(names).map((name) => [name, Number(given[name]) || 0]);
  return Object.fromEntries(numbers) as Record<Name, number>;
}

/** A setting as servers write it: some 1, some "1". */
export type Flag = number | string | null;

/** Whether a setting is on (1), or has the number `at`. */
export const isOn = (setting: unknown, at = 1) => Number(setting) === at;
