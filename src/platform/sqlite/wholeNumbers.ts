import type { SqlValue } from './types';

const quotedOrPlaceholder = /'[^']*'|"[^"]*"|`[^`]*`|--.*|\/\*[\s\S]*?\*\/|\?(\d*)/g;

/**
 * The phone and Node bind every number as a real one, which a text column would keep as "5.0": whole numbers go into the
 * statement's text, as digits.
 */
export function withWholeNumbers(sql: string, params: SqlValue[] = []): { sql: string; params: SqlValue[] } {
  const bound: SqlValue[] = [];
  let next = 0;
  const text = sql.replace(quotedOrPlaceholder, (part, number?: string) => {
    if (number === undefined) return part;
    const value = params[number ? Number(number) - 1 : next++] ?? null;
    if (Number.isSafeInteger(value)) return `(${value})`;
    bound.push(value);
    return '?';
  });
  return { sql: text, params: bound };
}
