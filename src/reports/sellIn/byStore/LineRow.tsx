/*
 * Draws one product of an order with its number fields. It keeps no state: values come from the
 * line, and each change reports an object with just the changed field, which the caller has to
 * merge into the line.
 */
import { NumberField } from '@/components/number/NumberField';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { ProductLine } from '../../kit/productForm/ProductLine';
import type { Line, OrderSettings } from './order';

interface Props {
  line: Line;
  index: number;
  settings: OrderSettings;
  onChange: (values: Line) => void;
}

/** A product with the number fields that the settings ask for. */
export function LineRow({ line, index, settings, onChange }: Props) {
  // Typing 5 as the quantity reports { quantityValue: 5 }. Only the percentage takes decimals, and
  // only the quantity passes on the row index.
  const field = (name: 'quantityValue' | 'priceValue' | 'percentValue', placeholder: string, width: number) => (
    <NumberField
      name={name}
      label={phrase`${placeholder} ${line.name}`}
      placeholder={placeholder}
      value={line[name]}
      onChange={(value) => onChange({ [name]: value })}
      isDecimal={name === 'percentValue' || undefined}
      index={name === 'quantityValue' ? index : undefined}
      style={{ width }}
    />
  );
  // The percentage and the price depend on separate settings, so a row can show both, one or
  // neither next to its quantity.
  return (
    <ProductLine index={index} name={line.name} note={line.productCode}>
      {field('quantityValue', 'Số lượng', 96)}
      {isOn(settings.isUsePercent) && field('percentValue', settings.unitPercent || '%', 72)}
      {!isOn(settings.isHidePrice) && field('priceValue', settings.unitPrice || 'Giá', 104)}
    </ProductLine>
  );
}
