/** Returns the item at an index. After its end, the list starts again. */
export const inTurn = <Item>(list: readonly Item[], index: number) => list[index % list.length] as Item;

export type Random = ReturnType<typeof random>;

/** Returns a source of random numbers, which are the same for the same seed. */
export function random(seed: number) {
  let state = seed;
  const fraction = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    /** A whole number from `low` to `high`, both included. */
    between: (low: number, high: number) => low + Math.floor(fraction() * (high - low + 1)),
    pick: <Item>(list: readonly Item[]) => list[Math.floor(fraction() * list.length)] as Item,
  };
}
