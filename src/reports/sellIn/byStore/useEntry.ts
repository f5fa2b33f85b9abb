import { useState } from 'react';
import { toggled } from '@/components/chips/ChipBar';
import { confirm } from '@/core/overlay/dialogs';
import { useLoaded } from '@/core/view/useLoaded';
import type { Tool } from '../../kit/productForm/ToolsSheet';
import { type Filter, useShownRows } from '../../kit/productForm/useShownRows';
import { has } from '../../kit/rules/rows';
import type { PickerProps } from './choices';
import { isEntered, type Line, loadProducts } from './order';

/** Whether a number is entered. A 0 counts, too, although it orders nothing. */
const isTyped = ({ quantityValue, priceValue, percentValue }: Line) =>
  [quantityValue, priceValue, percentValue].some(has);

/** The products that can be ordered, with their entries. The user can search them or limit them to some categories. */
export function useEntry({ order, listReport, onChange }: PickerProps) {
  const { data, ...list } = useLoaded(() => loadProducts(order, listReport));
  const entered = new Map(order.lines.map((line) => [line.id, line]));
  const products = data?.products.map((product): Line => ({ ...product, ...entered.get(product.id) })) ?? [];
  const edit = (make: (line: Line) => Line) => onChange({ lines: products.map(make).filter(isTyped) });

  const [categories, setCategories] = useState<readonly number[]>([]);
  const [applied, setApplied] = useState(categories);
  const { shown, search, setSearch, isOn, turn, showAll } = useShownRows(products, {
    id: 'id',
    searchIn: ['name'],
    fits: {
      entered: (line) => isEntered(line) || has(line.priceValue),
      chosen: ({ categoryId }) => categories.includes(Number(categoryId)),
    },
  });

  /** Shows all products, or those that pass one filter. Ends the search and any other filter. */
  const show = (filter?: Filter) => {
    showAll();
    if (filter) turn(filter, true);
    if (filter !== 'chosen') setCategories([]);
  };
  const clear = async () => {
    const question = 'Bạn có chắc chắn muốn xóa hết dữ liệu đã nhập ?';
    if (!(await confirm('Chú ý', question, 'Ok', 'Huỷ'))) return false;
    edit((line) => ({ ...line, quantityValue: null, priceValue: null }));
    show();
  };
  return {
    list: { ...list, data: data && shown },
    search,
    find: (text: string) => {
      show();
      setSearch(text);
    },
    enter: ({ id }: Line, values: Line) => edit((line) => (line.id === id ? { ...line, ...values } : line)),
    chips: data?.categories.map(({ id, name }) => ({ id: Number(id), name: name ?? '' })) ?? [],
    categories,
    choose: (id: number) => {
      const next = toggled(categories, id);
      if (next.length) setCategories(next);
      else show();
    },
    /** Lists only the chosen categories. Undefined if there are none, or if they are already applied. */
    apply:
      categories.length > 0 && categories !== applied
        ? () => {
            setApplied(categories);
            show('chosen');
          }
        : undefined,
    tools: (): Tool[] => [
      {
        icon: 'keyboard',
        title: 'Xem dữ liệu đã nhập',
        isOn: isOn('entered'),
        onPress: (isOn) => show(isOn ? 'entered' : undefined),
      },
      { icon: 'eraser', title: 'Xoá dữ liệu đã nhập', isDangerous: true, onPress: clear },
    ],
  };
}
