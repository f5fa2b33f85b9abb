/** How a request fails: no answer, an HTTP 500, a late answer, an answer that is no JSON, or a refusal. */
export const faultKinds = ['offline', 'error', 'slow', 'garbage', 'refuse'] as const;
export type Fault = (typeof faultKinds)[number];

/** Which requests fail now, by the beginning of their paths. */
export function makeFaults() {
  const set = new Map<string, { how: Fault; left: number }>();
  return {
    set,
    fail(path: string, how: Fault | null, howOften = Number.POSITIVE_INFINITY) {
      if (how) set.set(path, { how, left: howOften });
      else set.delete(path);
    },
    /** Returns how a request fails, or undefined. Each call counts as one failure. */
    next(path: string): Fault | undefined {
      const [prefix, fault] = [...set].find(([beginning]) => path.startsWith(beginning)) ?? [];
      if (prefix === undefined || !fault) return;
      if (--fault.left <= 0) set.delete(prefix);
      return fault.how;
    },
  };
}
