// What a server, a message or the phone's own storage holds may be anything. These readers take a value or its JSON
// text and answer what has the expected shape; nothing for all else.

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function opened(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

/** The records of a list; what else lies in it is left out. */
export function listIn<Item = Record<string, unknown>>(value: unknown): Item[] | undefined {
  const list = opened(value);
  return Array.isArray(list) ? (list.filter(isRecord) as Item[]) : undefined;
}

/** A record, any member of which may be missing. */
export function recordIn<Expected = Record<string, unknown>>(value: unknown): Partial<Expected> | undefined {
  const record = opened(value);
  return isRecord(record) ? (record as Partial<Expected>) : undefined;
}
