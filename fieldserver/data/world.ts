import { accounts } from './people.ts';
import { makeProducts } from './products.ts';
import { random } from './random.ts';
import { makeStores, type StoreRow } from './stores.ts';

export type World = ReturnType<typeof makeWorld>;

/** The demonstration's stores, products and lists: the same for the same seed and scale. */
export function makeWorld(seed = 1, scale = 1) {
  const products = makeProducts(random(seed), 1500 * scale);
  const everyStore = makeStores(random(seed + 1), Math.max(1200, 60 * scale));
  const stores = everyStore.slice(0, 60 * scale);

  // A larger world plans every store, so that long lists can be measured.
  let first = 0;
  const planned = accounts.map(({ id, visits }): [number, StoreRow[]] => {
    if (scale > 1) return [id, visits ? stores : []];
    first += visits;
    return [id, stores.slice(first - visits, first)];
  });
  const plans = new Map(planned);
  const shared = new Map(accounts.map(({ id, storesOf }) => [id, storesOf ?? id]));
  return {
    products,
    /** The stores that employees visit. */
    stores,
    /** Also has the stores that are only in a supervisor's charge. */
    everyStore,
    storesOf: (employeeId: number) => plans.get(shared.get(employeeId) ?? employeeId) ?? [],
  };
}
