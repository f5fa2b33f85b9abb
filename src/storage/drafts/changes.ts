/** The content of a draft: what the user has entered and, in `$from`, the known values that this replaced. */
export type Changes<Value> = Partial<Value> & { $from?: Partial<Value> };

const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? null) === JSON.stringify(other ?? null);

/** Returns the entries that still apply. A known value that has changed since the entry wins over it. */
export function standing<Value extends object>(changes: Changes<Value>, known: Partial<Value>): Partial<Value> {
  const { $from = {}, ...entered } = changes;
  const before = $from as Record<string, unknown>;
  const stands = ([name]: [string, unknown]) => !(name in before) || isSame(before[name], known[name as keyof Value]);
  return Object.fromEntries(Object.entries(entered).filter(stands)) as Partial<Value>;
}

/** Returns the changes with further entries, or null if none of them differs from the known values. */
export function withEntries<Value extends object>(
  changes: Changes<Value>,
  known: Partial<Value>,
  values: Partial<Value>,
): Changes<Value> | null {
  const from = known as Record<string, unknown>;
  const entered = Object.entries({ ...standing(changes, known), ...values })
    .filter(([name, value]) => (name in from ? !isSame(value, from[name]) : value !== undefined))
    .map(([name, value]) => [name, value ?? null] as const);
  if (!entered.length) return null;
  const replaced = entered.filter(([name]) => name in from).map(([name]) => [name, from[name] ?? null]);
  const next = Object.fromEntries(entered) as Changes<Value>;
  return replaced.length ? { ...next, $from: Object.fromEntries(replaced) } : next;
}
