import { NumberField } from '@/components/number/NumberField';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { ProductLine } from '../../kit/productForm/ProductLine';
import { has } from '../../kit/rules/rows';
import type { DisplayStockRow, ListedProduct } from './rows';

interface Props {
  row: ListedProduct;
  index: number;
  isOpen: boolean;
  onChange: (row: ListedProduct, values: Partial<DisplayStockRow>) => void;
}

/** A product with what is on display, and in stock if that is asked for. */
export function Product({ row, index, isOpen, onChange }: Props) {
  const field = (name: 'Display' | 'QuanityStock', label: string, unit: string | null | undefined) => (
    <NumberField
      name={name}
      label={phrase`${label} ${row.ProductName}`}
      placeholder={unit || (name === 'Display' ? 'SL' : 'Tồn kho')}
      value={has(row[name]) ? Number(row[name]) : null}
      onChange={(value) => onChange(row, { [name]: String(value ?? '') })}
      editable={isOpen}
      index={name === 'Display' ? index : undefined}
      style={{ width: 80 }}
    />
  );
  return (
    <ProductLine index={index} name={row.ProductName} note={`Mã SP: ${row.ProductCode ?? ''}`}>
      {field('Display', 'Trưng bày', row.DisplayUnit)}
      {isOn(row.isStock) && field('QuanityStock', 'Tồn kho', row.InventoryUnit)}
    </ProductLine>
  );
}
