import { groupDataByKey } from '@/core/format/lists';
import { type Flag, isOn, listIn, recordIn } from '@/core/format/read';

/** A set of sizes of an item. */
export interface Entry {
  /** The names of the sizes. */
  key?: string[] | null;
  value?: (number | null)[] | null;
  newName?: string | null;
  /** Links the entry to its photos. */
  guiId?: string | null;
  /** 1: sent. */
  isUpload?: Flag;
  isShowAdd?: Flag;
}

/** A shelf ("QK") or a decoration ("DC") that a store may have; the server gets every field back. */
export interface DecorItem {
  type: string;
  itemCode: string | number;
  itemName: string;
  groupId?: number | null;
  groupName?: string | null;
  cate?: string | number | null;
  unit?: string | null;
  /** The placeholder for the name of an entry. Without it, entries have no names. */
  note?: string | null;
  minSizeLimit?: Flag;
  maxSizeLimit?: Flag;
  /** The least number of photos of an entry. */
  limitImage?: Flag;
  /** JSON: the entries, after the pattern from which new ones are made. */
  template?: string | null;
  /** True for the first decoration of a category. */
  isParent?: boolean;
}

export interface Decor {
  listDC: DecorItem[];
  listQK: DecorItem[];
}

const byNumber = (one: unknown, other: unknown) => Number(one) - Number(other) || 0;

/** What the server lists for a store, in the order in which it is shown. */
export function decorOf(items: readonly DecorItem[]): Decor {
  const decorations = items
    .filter(({ type }) => type === 'DC')
    .toSorted((one, other) => byNumber(other.groupId, one.groupId) || byNumber(one.cate, other.cate));
  return {
    listDC: groupDataByKey({ arr: decorations, key: 'cate' }).arr,
    listQK: items.filter(({ type }) => type === 'QK'),
  };
}

export function decorIn(json: unknown): Decor | undefined {
  const decor = recordIn<Decor>(json);
  return decor && { listDC: listIn(decor.listDC) ?? [], listQK: listIn(decor.listQK) ?? [] };
}

export const entriesOf = ({ template }: DecorItem): Entry[] => listIn<Entry>(template) ?? [];

export const isSent = ({ isUpload }: Entry) => isOn(isUpload);

/** The sizes of an entry by their names. */
export function sizesOf({ key, value }: Entry): { name: string; size: number | null }[] {
  return Array.isArray(key) ? key.map((name, index) => ({ name: String(name), size: value?.[index] ?? null })) : [];
}

/** Changes the entries of the items. If `change` returns the same list, the item stays as it is. */
export function withEntries(decor: Decor, change: (entries: Entry[], item: DecorItem) => Entry[]): Decor {
  const changed = (item: DecorItem) => {
    const entries = entriesOf(item);
    const next = change(entries, item);
    return next === entries ? item : { ...item, template: JSON.stringify(next) };
  };
  return { listDC: decor.listDC.map(changed), listQK: decor.listQK.map(changed) };
}

/** The items that have entries. Only these are sent. */
export const filledItems = ({ listQK, listDC }: Decor) =>
  [...listQK, ...listDC].filter((item) => entriesOf(item).length > 1);

/** Replaces the entry at an index. At 0, where the pattern is, adds a new one to the end. */
export function withEntry([pattern, ...entries]: Entry[], index: number, written: Entry): Entry[] {
  const entry = { ...written, isShowAdd: 0 };
  return index
    ? [{ ...pattern, guiId: null }, ...entries.with(index - 1, entry)]
    : [{ ...pattern, guiId: null, isShowAdd: 0 }, ...entries, entry];
}

export const withoutUnsent = (entries: Entry[]) => entries.filter((entry, index) => !index || isSent(entry));

export const allSent = (entries: Entry[]) =>
  entries.length > 1 ? entries.map((entry, index) => (index ? { ...entry, isUpload: 1 } : entry)) : entries;

export const unsentEntries = (decor: Decor) =>
  filledItems(decor).flatMap((item) =>
    entriesOf(item)
      .slice(1)
      .filter((entry) => !isSent(entry)),
  );

/** The outer and the inner heading above an item, where they differ from those of the item before it. */
export function headingsOf(item: DecorItem, before: DecorItem | undefined) {
  const group = (!before || item.groupId !== before.groupId) && item.groupName;
  if (item.type === 'DC') return [group, item.isParent && item.cate] as const;
  return [(!before || item.cate !== before.cate) && item.cate, group] as const;
}
