import { finder } from '@/core/format/text';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { distanceTo } from '@/stores/list/distance';

/** The orders that a list of stores can have. */
export const sortKinds = {
  DISTANCE_UP: 'Khoảng cách tăng dần',
  DISTANCE_DOWN: 'Khoảng cách giảm dần',
  LEVEL_UP: 'Quy mô A->Z',
  LEVEL_DOWN: 'Quy mô Z->A',
};
export type SortKind = keyof typeof sortKinds;

type Me = Parameters<typeof distanceTo>[1];
type Compare = (one: MonthPlanShop, other: MonthPlanShop) => number;

const nearest =
  (me: Me): Compare =>
  (one, other) =>
    (distanceTo(one, me) ?? 0) - (distanceTo(other, me) ?? 0);

const byLevel: Compare = (one, other) => (one.levelName ?? '').localeCompare(other.levelName ?? '');
/** Stores without a level come last in either order. */
const hasLevel: Compare = (one, other) => Number(!one.levelName) - Number(!other.levelName);

const orders: Record<SortKind, (me: Me) => Compare> = {
  DISTANCE_UP: nearest,
  DISTANCE_DOWN: (me) => (one, other) => nearest(me)(other, one),
  LEVEL_UP: () => (one, other) => hasLevel(one, other) || byLevel(one, other),
  LEVEL_DOWN: () => (one, other) => hasLevel(one, other) || byLevel(other, one),
};

/** Sorts by one kind after another, so the last one matters most. */
export const sortStores = (shops: readonly MonthPlanShop[], kinds: readonly SortKind[], me: Me): MonthPlanShop[] =>
  kinds.reduce((list, kind) => list.sort(orders[kind](me)), [...shops]);

export const searchIn: (keyof MonthPlanShop)[] = ['shopName', 'shopCode', 'address', 'levelName'];

/** Like `finder`, but ignores spaces in the level of a store. */
export function storeFinder(search: string): ReturnType<typeof finder> {
  const found = finder(search);
  return (name, code, address, level) =>
    found(name, code, address, typeof level === 'string' && level.replaceAll(/\s/g, ''));
}
