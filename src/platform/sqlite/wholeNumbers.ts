import type { SqlValue } from './types';

const quotedOrPlaceholder = /'[^']*'|"[^"]*"|`[^`]*`|--.*|\/\*[\s\S]*?\*\/|\?(\d*)/g;

/**
 * The phone and Node bind every number as a real one, which a text column would keep as "5.0": whole numbers go into the
 * statement's text, as digits.
 */
export function withWholeNumbers(sql: string, params: SqlValue[] = []): { sql: string; params: SqlValue[] } {
  const bound: SqlValue[] = [];
  /** Where a parameter is bound, so that one that comes twice travels once. */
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
