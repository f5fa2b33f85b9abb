/*
 * Feeds GroupedRows with 240 generated rows and adds a menu that switches a filter on and off. The
 * page owns the rows and the filter flag: GroupedRows hands back changed rows through onChoose,
 * and the menu sets the flag.
 */
import { useState } from 'react';
import { AppText } from '@/core/view/AppText';
import { ActionMenu } from '@/reports/kit/groupedRows/ActionMenu';
import { GroupedRows } from '@/reports/kit/groupedRows/GroupedRows';
import { type GroupedRow, keysOf } from '@/reports/kit/groupedRows/grouping';
import { space } from '@/Themes/tokens';

interface Row extends GroupedRow {
  id: number;
  name: string;
}

const brands = ['Tovrin', 'Jotha', 'Dravo'];
const categories = ['Tivi', 'Tủ lạnh'];
const kinds = ['Cao cấp', 'Phổ thông'];

/**
 * Each group's rows lie side by side: 80 per brand, 40 per category within it, 20 per kind within
 * that. Id 130 gives brand 1, category 3 % 2 = 1 and kind 6 % 2 = 0, so it is "Tủ lạnh Jotha 131"
 * under "Cao cấp". Rows of brand 0 start with isChooseTag 1, the rest with 0.
 */
const start = Array.from({ length: 240 }, (_, id): Row => {
  const [brand, category, kind] = [Math.floor(id / 80), Math.floor(id / 40) % 2, Math.floor(id / 20) % 2];
  return {
    id,
    name: `${categories[category]} ${brands[brand]} ${id + 1}`,
    CompetitorId: brand,
    CompetitorName: brands[brand],
    CategoryId: category,
    CategoryName: categories[category],
    SubCategoryName: kinds[kind],
    isChooseTag: brand ? 0 : 1,
  };
});

/** Rows that a server has grouped, under chips, tabs and headings, with a floating menu. */
export function GroupedRowsPage() {
  const [rows, setRows] = useState(start);
  const [isShort, setShort] = useState(false);
  // One title serves both the menu action and the active mode. While the flag is off, filter and
  // mode are undefined; the action sets it, and the mode's end clears it.
  const short = { typeAction: 'SORT', title: 'Chỉ số chẵn', iconName: 'funnel-outline' };
  return (
    <GroupedRows
      rows={rows}
      keys={keysOf()}
      id="id"
      placeholder="Tìm kiếm sản phẩm"
      searchIn={['name']}
      filter={isShort ? ({ id }) => id % 2 === 0 : undefined}
      onChoose={setRows}
      renderRow={({ name }) => <AppText style={{ padding: space.l }}>{name}</AppText>}
      renderMenu={() => (
        <ActionMenu
          actions={[{ ...short, onPress: () => setShort(true) }]}
          mode={isShort ? { title: short.title, end: () => setShort(false) } : undefined}
        />
      )}
    />
  );
}
