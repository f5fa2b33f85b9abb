// Stores name their province, district and ward; the server wants their codes in its tree of regions, too.
import type { ShopInfo } from '@/core/state/types';
import { districtsOf, type Place, type Region, type RegionTree, townsOf } from '../regions/regions';

export interface Facts extends Partial<ShopInfo>, Place {
  /** Of a ward that was chosen: "Phường", "Xã" or "Thị trấn". */
  townType?: string;
}

export type Part = 'province' | 'district' | 'town';

/** The parts of an address that are chosen from lists, from the largest to the smallest. */
export const parts = {
  province: {
    title: 'Tỉnh/Thành phố',
    code: 'provinceCode',
    rowsOf: ({ table1 }: RegionTree, _: Place) => table1.filter(({ provinceCode }) => provinceCode),
    after: 'district',
  },
  district: { title: 'Quận/Huyện', code: 'districtCode', rowsOf: districtsOf, after: 'town' },
  town: { title: 'Phường/Xã', code: 'townCode', rowsOf: townsOf, after: undefined },
} as const;

const order = Object.keys(parts) as Part[];

/**
 * Adds the codes of the store's regions. If the tree spells a name differently, its code and those below it are null.
 */
export function withCodes(tree: RegionTree, store: Facts): Facts {
  let found: Place | undefined = {};
  const codes = order.map((part) => {
    const { code, rowsOf } = parts[part];
    found = found && rowsOf(tree, found).find(({ itemName }) => itemName === store[part]);
    return [code, found?.[code] ?? null];
  });
  return { ...store, ...Object.fromEntries(codes) };
}

/**
 * What a choice changes. `received` is the store as the form got it; if the names differ only in case, its spelling is
 * kept.
 */
export function choice(received: Facts, part: Part, { itemName, ...place }: Region): Facts {
  const own = received[part];
  const below = order.slice(order.indexOf(part) + 1);
  return {
    [part]: own?.toLowerCase() === itemName.toLowerCase() ? own : itemName,
    [parts[part].code]: place[parts[part].code],
    ...Object.fromEntries(below.flatMap((lower) => [lower, parts[lower].code].map((name) => [name, null]))),
    townType: part === 'town' ? /^(Phường|Xã|Thị trấn)(?= )/i.exec(itemName)?.[0] : undefined,
  };
}

/** The part to ask for first when one is pressed: a part above it that is not chosen yet, otherwise the pressed one. */
export const firstOpen = (store: Facts, pressed: Part): Part =>
  order.find((part) => part === pressed || !store[parts[part].code]) ?? pressed;
