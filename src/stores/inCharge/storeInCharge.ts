import type { ShopInfo } from '@/core/state/types';
import { type AreaFilter, dealerAndArea } from '../areas/areas';

/** A store that the user looks after, as the server knows it today. */
export interface StoreInCharge extends ShopInfo {
  shopId: number;
  supType?: string | null;
  headCountType?: string | null;
  areaName?: string | null;
  /** The size of the store compared with the others: a higher number is a larger store. */
  sortLevel?: number | null;
  /** JSON: its quick actions. */
  dataConfig?: string | null;
  /** JSON: the menu items of its display photos, and the route of their screen. */
  dataKPIByDisplay?: string | null;
  pageName?: string | null;
}

export interface StoreFilter {
  /** The largest stores come first. */
  newest: boolean;
  /** A value of `headCountType`; null shows all stores. */
  headcount: string | null;
}

/** The member of a store that each filter compares. */
const columns = {
  dealerName: 'dealerName',
  areaName: 'areaName',
  provinceName: 'province',
  districtName: 'district',
} as const;

// A store of unknown size counts as the largest.
const sizeOf = ({ sortLevel }: StoreInCharge) => Number(sortLevel ?? Infinity);

/** The stores that the filters leave, by their size; those of one size stay in the server's order. */
export function _searchData(
  stores: readonly StoreInCharge[],
  { newest, headcount }: StoreFilter,
  area: AreaFilter,
): StoreInCharge[] {
  const wanted = dealerAndArea.flatMap(([field]) => (area[field] ? [[columns[field], area[field]] as const] : []));
  return stores
    .filter((store) => headcount === null || store.headCountType === headcount)
    .filter((store) => wanted.every(([column, name]) => store[column]?.includes(name)))
    .toSorted((one, other) => (newest ? -1 : 1) * (sizeOf(one) - sizeOf(other) || 0));
}
