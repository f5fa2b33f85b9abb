import { useState } from 'react';
import { tabsBy } from '@/reports/display/tracking/settings';
import { TrackingGrid } from '@/reports/display/tracking/TrackingGrid';
import { TrackingItem } from '@/reports/display/tracking/TrackingItem';
import type { ItemOfVisit } from '@/storage/tracking/items';

const brands = ['Jotha', 'Dravo', 'Tovrin'];
const names = ['Dưới 43 inch', 'Từ 43 inch', 'TOTAL', 'Nhận xét'];

const start = ['Tivi', 'Tủ lạnh'].flatMap((category, categoryId) =>
  brands.flatMap((competitorName, competitorId) =>
    names.map((refName, index) => {
      const isText = index === names.length - 1;
      const kind = { category, categoryId, subCatId: 1, subCategory: `${category} mới`, competitorName, competitorId };
      const id = categoryId * 100 + competitorId * 10 + index;
      return { id, refName, ...kind, numberValue: isText ? 0 : 1, isInputText: isText ? 1 : 0, textValue: '' };
    }),
  ),
) as ItemOfVisit[];

/** The items of trackings, each with a number or a text. */
export function TrackingPage() {
  const [rows, setRows] = useState(start);
  const change = (changed: ItemOfVisit, values: Partial<ItemOfVisit>) =>
    setRows((all) => all.map((row) => (row.id === changed.id ? { ...row, ...values } : row)));
  return (
    <TrackingGrid
      tabs={tabsBy(rows)}
      renderRow={(row, place) => <TrackingItem row={row} place={place} isOpen onChange={change} />}
    />
  );
}
