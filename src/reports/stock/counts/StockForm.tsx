import { type ReactNode, useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { removeDuplicate } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { _competitorId } from '@/editions/config';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { RowForm } from '../../kit/productForm/rowForm';
import { has } from '../../kit/rules/rows';
import { categoriesOf, type StockItem } from './item';
import { CountedItem, RenderItemData } from './RenderItemData';

export interface StockFormProps<Item extends StockItem> {
  rows: readonly Item[];
  form: RowForm<Item>;
  /** Entries can't be cleared any more. */
  isClosed: boolean;
  /** Clears the entries of a category, or all of them. */
  clear: (category?: Item) => Promise<unknown>;
  /** Above the products. */
  top?: ReactNode;
}

const common = { levels: [], endFrom: 12 };

const counts = {
  ...common,
  filters: { entered: 'Sản phẩm đã nhập' },
  isEntered: ({ quanity }: StockItem) => has(quanity),
  titleOf: (category: string | null, count: number) => phrase`${category}${count ? `(${count})` : ''}`,
  searchEndsFilters: true,
};

/** The counts of the own brand's products. */
export const CountForm = <Item extends StockItem>({ rows, form, isClosed, clear, top }: StockFormProps<Item>) => (
  <ProductForm
    {...counts}
    {...form}
    rows={rows}
    tabs={categoriesOf(rows)}
    top={top}
    tools={(_, showAll) => [
      clearing({
        title: 'Xóa dữ liệu đã nhập',
        ask: askToClear(),
        isSent: isClosed,
        clear: () => clear().then(showAll),
      }),
    ]}
    renderRow={(item, index) => <CountedItem item={item} index={index} />}
  />
);

const carried = {
  ...common,
  filters: { entered: 'Xem dữ liệu đã nhập' },
  isEntered: ({ quanity, haveBusiness }: StockItem) => has(quanity) || has(haveBusiness),
  titleOf: (category: string | null, count: number) => phrase`${category} (${count})`,
};

const toClear = (title: string, text: string, clear: () => Promise<unknown>) =>
  clearing({ title, ask: ['Xác nhận', text, 'Đồng ý', 'Huỷ'], clear });

interface CarriedFormProps<Item extends StockItem> extends StockFormProps<Item> {
  /** A category without products has no tab. */
  onlyFilled?: boolean;
}

/** Which products of each brand are carried, and the counts of the own brand. */
export function InputStockItem<Item extends StockItem>(props: CarriedFormProps<Item>) {
  const { rows, form, isClosed, clear, top, onlyFilled } = props;
  const [brandId, setBrandId] = useState(_competitorId);
  const brands = removeDuplicate(rows, 'divisionId').map(({ divisionId, division }) => ({
    id: divisionId,
    name: division ?? '',
  }));
  return (
    <ProductForm
      {...carried}
      {...form}
      rows={rows}
      tabs={categoriesOf(rows)}
      brandId={brandId}
      onBrand={setBrandId}
      onlyFilled={onlyFilled}
      top={
        <>
          {top}
          <ChipBar chips={brands} chosen={[brandId]} onPress={({ id }) => setBrandId(id)} />
        </>
      }
      tools={(category, showAll) =>
        isClosed
          ? []
          : [
              toClear('Xoá tất cả dữ liệu', 'Bạn có chắc chắn muốn xóa hết dữ liệu đã nhập ?', () =>
                clear().then(showAll),
              ),
              toClear(
                phrase`Xoá dữ liệu ngành hàng ${category.categoryName}`,
                phrase`Bạn có muốn xoá dữ liệu ngành hàng ${category.categoryName} thuộc hãng ${category.division} đã nhập không ?`,
                () => clear(category).then(showAll),
              ),
            ]
      }
      renderRow={(item, index) => <RenderItemData item={item} index={index} />}
    />
  );
}
