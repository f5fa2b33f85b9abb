import { useState } from 'react';
import { listIn } from '@/core/format/read';
import { plainFinder } from '@/core/format/text';
import { useLoaded } from '@/core/view/useLoaded';
import type { StockGroup } from '@/storage/materials/materials';

export interface Group<Item> {
  name: string;
  items: readonly Item[];
}

/** The groups of a warehouse. Undefined if the request failed. */
export const groupsIn = <Item>(groups: StockGroup[] | undefined) =>
  groups?.map(({ groupName, detailData }): Group<Item> => ({ name: groupName, items: listIn<Item>(detailData) ?? [] }));

interface Plan<Item> {
  /** If it returns undefined, the current stock stays. */
  load: () => Promise<readonly Group<Item>[] | undefined>;
  /** The field that is searched. */
  name: keyof Item;
  isEntered?: (item: Item) => boolean;
}

interface Loaded<Item> {
  groups: readonly Group<Item>[];
  /** Identifies the load. Entries don't change it. */
  of: object;
}

/**
 * What is shown of a stock. The rows stay until the next choice, so that none disappears while the user types in it.
 */
interface View {
  /** The load that is shown. A new load is shown from its beginning. */
  of?: object;
  group: number;
  /** The indexes of the shown rows in the group. Default: all. */
  places?: readonly number[];
}

/** Groups of material, one shown at a time: all of it, what a search finds in it, or what is entered. */
export function useStock<Item extends object>({ load, name, isEntered = () => false }: Plan<Item>) {
  const { data, change, reload, isLoading } = useLoaded(async (): Promise<Loaded<Item> | undefined> => {
    const groups = await load();
    // An empty answer does not replace a stock that is already shown.
    if (groups?.length || !data) return groups && { groups, of: {} };
  });
  const groups = data?.groups ?? [];

  const [search, setSearch] = useState('');
  const [onlyEntered, setOnlyEntered] = useState(false);
  const [last, setView] = useState<View>({ group: 0 });
  const view = last.of === data?.of ? last : { group: 0 };
  const items = groups[view.group]?.items ?? [];

  const holds = (text: string) => {
    const finds = plainFinder(text);
    return (item: Item) => finds(item[name]);
  };
  const filter = onlyEntered ? isEntered : holds(search);
  const show = (group: number, passes?: (item: Item) => boolean) =>
    setView({
      of: data?.of,
      group,
      places: passes && groups[group]?.items.flatMap((item, index) => (passes(item) ? [index] : [])),
    });

  return {
    isLoading,
    isKnown: !!data,
    reload,
    groups,
    group: view.group,
    rows: view.places?.flatMap((index) => items[index] ?? []) ?? items,
    chips: groups.map((group, id) => ({ id, name: group.name, count: group.items.filter(filter).length })),
    search,
    onlyEntered,

    open: (group: number, passes = filter) => show(group, passes),
    find: (text: string) => {
      setSearch(text);
      show(view.group, holds(text));
    },
    toggleEntered: () => {
      setOnlyEntered(!onlyEntered);
      if (onlyEntered) setSearch('');
      show(view.group, onlyEntered ? undefined : isEntered);
    },
    showAll: (group = view.group) => show(group),
    edit: (make: (item: Item) => Item) =>
      change((now) => ({
        ...now,
        groups: now.groups.map((group) => ({ ...group, items: group.items.map(make) })),
      })),
  };
}

export type Stock<Item extends object> = ReturnType<typeof useStock<Item>>;
