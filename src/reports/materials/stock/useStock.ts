import { useState } from 'react';
import { listIn } from '@/core/format/read';
import { plainFinder } from '@/core/format/text';
import { useLoaded } from '@/core/view/useLoaded';
import type { StockGroup } from '@/storage/materials/materials';

export interface Group<Item> {
  name: string;
  items: readonly Item[];
}

/** The groups of a warehouse; nothing when they did not come. */
export const groupsIn = <Item>(groups: StockGroup[] | undefined) =>
  groups?.map(({ groupName, detailData }): Group<Item> => ({ name: groupName, items: listIn<Item>(detailData) ?? [] }));

interface Plan<Item> {
  /** Nothing leaves what is there. */
  load: () => Promise<readonly Group<Item>[] | undefined>;
  /** The field that is searched. */
  name: keyof Item;
  isEntered?: (item: Item) => boolean;
}

interface Loaded<Item> {
  groups: readonly Group<Item>[];
  /** Names the load, whatever is entered since. */
  of: object;
}

/** What is seen of a stock. Its rows stand until the next choice, so that none goes while it is typed in. */
interface View {
  /** Another load is seen from its beginning. */
  of?: object;
  group: number;
  /** The places of the rows in the group; all of them unless given. */
  places?: readonly number[];
}

/** Groups of material, of which one is seen at a time: what a search finds in it, or what is entered. */
export function useStock<Item extends object>({ load, name, isEntered = () => false }: Plan<Item>) {
  const { data, change, reload, isLoading } = useLoaded(async (): Promise<Loaded<Item> | undefined> => {
    const groups = await load();
    // A stock that was there does not vanish from one answer to the next.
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
