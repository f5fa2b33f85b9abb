import type { ComponentProps } from 'react';
import { phrase } from '@/core/format/text';
import type { DisplayedProduct } from '@/storage/display/products';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has } from '../../kit/rules/rows';
import type { DisplayTab, useDisplayRows } from '../frame/useDisplayRows';
import { InputPrice, InputQuantity, ToolsAction } from './parts';

type FormProps = ComponentProps<typeof ProductForm<DisplayedProduct, DisplayTab>>;

interface Props extends Pick<FormProps, 'rows' | 'tabs' | 'top' | 'brandId' | 'onBrand' | 'onlyFilled' | 'renderHead'> {
  display: ReturnType<typeof useDisplayRows>;
  /** The report is sent or of another day, so entries can't be cleared any more. */
  isClosed: boolean;
  hasPrices: boolean;
}

const searchIn = ['productName', 'productCode'] as const;
const filters = { entered: 'Xem dữ liệu đã nhập' };
/** A suggested quantity does not count as an entry: it comes from the store's last visit. */
const isEntered = ({ quanity, price }: DisplayedProduct) => has(quanity) || has(price);
const titleOf = (category: string | null, count: number) => phrase`${category} (${count})`;

/** Products with a quantity, and a price if the report asks for it. */
export const PriceForm = ({ display: { form, clear }, isClosed, hasPrices, ...props }: Props) => (
  <ProductForm
    {...form}
    {...props}
    searchIn={searchIn}
    isEntered={isEntered}
    filters={filters}
    titleOf={titleOf}
    endFrom={11}
    tools={({ categoryId, categoryName }, showAll) =>
      ToolsAction({
        category: categoryName,
        clearAllData: () => clear().then(showAll),
        clearByCategory: () => clear(categoryId).then(showAll),
        isLock: isClosed,
      })
    }
    renderRow={(row, index) => (
      <ProductCard
        row={row}
        index={index}
        beside={
          <>
            <InputQuantity item={row} index={index} />
            {hasPrices && <InputPrice item={row} index={index} />}
          </>
        }
      />
    )}
  />
);
