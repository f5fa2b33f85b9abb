/*
 * Shows the stock rows of a store in one tab per category, grouped by sub-category, with a number
 * field for each product. The open tab is the only state here: counts come from the rows and go
 * back through onEnter, so the parent has to store them for the field to show them.
 */
import { useState } from 'react';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { phrase } from '@/core/format/text';
import { ProductLine } from '../../kit/productForm/ProductLine';
import type { Stock, StockRow } from './useStoreStock';

interface Props {
  stock: Stock;
  isOpen: boolean;
  onEnter: (row: StockRow, count: number | null) => void;
  onRefresh: () => void;
}

/** The products of a store by category, each with its stock. */
export function StockTabs({ stock: { rows, tabs }, isOpen, onEnter, onRefresh }: Props) {
  // Has to stay above the early return below, because React needs the same hooks in each render.
  const [index, setIndex] = useState(0);
  if (!tabs.length) return <EmptyState text="Không có dữ liệu" />;
  // A tab's key is text, but its tabId is kept unchanged for the strict comparison with
  // categoryId. A row whose category has no tab is not shown. Pulling to refresh works only while
  // the tabs are open for input.
  return (
    <Tabs
      tabs={tabs.map(({ tabId, tabName }) => ({ key: String(tabId), title: tabName, tabId }))}
      index={index}
      onIndex={setIndex}
      renderPage={({ tabId }) => (
        <GroupedList
          rows={rows.filter(({ categoryId }) => categoryId === tabId)}
          levels={[{ by: 'subCategoryName' }]}
          extraData={isOpen}
          refreshTitle="Đang tải dữ liệu"
          onRefresh={isOpen ? onRefresh : undefined}
          renderRow={(row, index) => (
            <ProductLine index={index} name={row.productName}>
              <NumberField
                label={phrase`Số lượng ${row.productName}`}
                placeholder="Số lượng"
                value={row.stock}
                onChange={(count) => onEnter(row, count)}
                editable={isOpen}
                index={index}
                style={{ width: 104, textAlign: 'right' }}
              />
            </ProductLine>
          )}
        />
      )}
    />
  );
}
