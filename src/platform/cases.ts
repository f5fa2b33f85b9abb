/**
 * What every variant of a platform module must do. Each key is the title of a test. Jest runs the cases on the fakes,
 * and a browser flow runs them on the browser's variants (`src/core/shell/lab.web.ts`).
 */
export type Cases = Record<string, () => Promise<void>>;

/** Compares two values as JSON texts. */
export function same(found: unknown, expected: unknown) {
  const [one, other] = [JSON.stringify(found), JSON.stringify(expected)];
  if (one !== other) throw new Error(`expected ${other}, found ${one}`);
}

export async function fails(work: Promise<unknown>) {
  const result = await work.then(
    () => 'nothing failed',
    () => undefined,
  );
  if (result) throw new Error(result);
}
