import type { SqlValue } from './types';

const quotedOrPlaceholder = /'[^']*'|"[^"]*"|`[^`]*`|--.*|\/\*[\s\S]*?\*\/|\?(\d*)/g;

/**
 * Writes whole numbers into the statement itself, because the phone and Node bind every number as a float, which a text
 * column would save as "5.0".
 */
export function withWholeNumbers(sql: string, params: SqlValue[] = []): { sql: string; params: SqlValue[] } {
  const bound: SqlValue[] = [];
  /** The new number of each parameter that is still bound. One that occurs twice is bound once. */
  const places = new Map<number, number>();
  let last = 0;
  const text = sql.replace(quotedOrPlaceholder, (part, number?: string) => {
    if (number === undefined) return part;
    const parameter = Number(number) || last + 1;
    last = Math.max(last, parameter);
    const value = params[parameter - 1] ?? null;
    if (Number.isSafeInteger(value)) return `(${value})`;
    const place = places.get(parameter) ?? bound.push(value);
    places.set(parameter, place);
    return `?${place}`;
  });
  return { sql: text, params: bound };
}
