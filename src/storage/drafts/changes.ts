/** What a draft holds: what the user has entered and, where something else stood before, what that was. */
export type Changes<Value> = Partial<Value> & { $from?: Partial<Value> };

const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? null) === JSON.stringify(other ?? null);

/** The entries that still stand over what is known now: whatever has changed there since wins. */
export function standing<Value extends object>(changes: Changes<Value>, known: Partial<Value>): Partial<Value> {
  const { $from = {}, ...entered } = changes;
  const before = $from as Record<string, unknown>;
  const stands = ([name]: [string, unknown]) => !(name in before) || isSame(before[name], known[name as keyof Value]);
  return Object.fromEntries(Object.entries(entered).filter(stands)) as Partial<Value>;
}

/** The same with further entries; nothing is left when all is as it was. */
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
