import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CategoryContext, type LevelItem } from '@/storage/sellOut/CategoryContext';

/** The levels from the brand down to the product. `name` is the name of a level in the settings. */
export const levels = [
  { key: 'division', name: 'competitor', title: 'Hãng', load: CategoryContext.GetDivision },
  { key: 'category', name: 'category', title: 'Ngành hàng', load: CategoryContext.GetCategory },
  { key: 'subcate', name: 'subcategory', title: 'Nhóm ngành hàng', load: CategoryContext.GetSubCate },
  { key: 'segment', name: 'segment', title: 'Nhóm sản phẩm', load: CategoryContext.GetSegment },
  { key: 'subsegment', name: 'subsegment', title: 'Loại', load: CategoryContext.GetSubSegment },
  { key: 'product', name: 'product', title: 'Sản phẩm', load: CategoryContext.GetProduct },
] as const;

type Level = (typeof levels)[number];
type Key = Level['key'];

const products = levels.length - 1;

/**
 * The items of the levels, and the chosen ones. A choice loads the next level and the products. Levels further down
 * keep their items.
 */
export function useLevels(config: readonly { name: string }[]) {
  const [lists, setLists] = useState<Partial<Record<Key, LevelItem[]>>>({});
  const [chosen, setChosen] = useState<Partial<Record<Key, LevelItem>>>({});
  const turns = useRef<Partial<Record<Key, number>>>({});

  const load = async (index: number, choice: typeof chosen) => {
    const level = levels[index];
    if (!level) return;
    const { key } = level;
    const turn = (turns.current[key] ?? 0) + 1;
    turns.current[key] = turn;
    const items = await level.load(...levels.slice(0, index).map((above) => choice[above.key]?.code));
    if (turn === turns.current[key]) setLists((known) => ({ ...known, [key]: items }));
  };
  const open = useEffectEvent(() => {
    const named = levels.flatMap(({ name }, index) => (config.some((one) => one.name === name) ? [index] : []));
    for (const index of [...named, products]) void load(index, {});
  });
  useEffect(() => open(), []);

  const choose = ({ key }: Level, item: LevelItem) => {
    // A second press clears the choice, but a brand or a product can only be replaced.
    const isTaken = key !== 'division' && key !== 'product' && chosen[key]?.code === item.code;
    const next = { ...chosen, [key]: isTaken ? undefined : item };
    setChosen(next);
    const below = levels.findIndex((level) => level.key === key) + 1;
    if (below < products) void load(below, next);
    void load(products, next);
  };
  return { lists, chosen, choose };
}
