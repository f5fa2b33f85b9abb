import { useState } from 'react';
import { removeDuplicate } from '@/core/format/lists';
import { CategoryNote } from '@/reports/kit/productForm/CategoryNote';
import { ProductCard } from '@/reports/kit/productForm/ProductCard';
import { ProductForm } from '@/reports/kit/productForm/ProductForm';
import type { ListInput } from '@/reports/kit/rules/entries';
import { has } from '@/reports/kit/rules/rows';

const categories = ['Tivi', 'Tủ lạnh', 'Máy giặt'];
const fields: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanity' },
  { id: 2, name: 'Thực bán', displayType: 'price' },
];

const start = Array.from({ length: 1500 }, (_, index) => {
  const categoryId = Math.floor(index / 500);
  const categoryName = categories[categoryId] ?? '';
  const subCatId = Math.floor(index / 100) + 1;
  const productCode = `SP${String(index + 1).padStart(5, '0')}`;
  const product = { productId: index + 1, productCode, productName: `${categoryName} ${productCode}` };
  const group = { categoryId, categoryName, subCatId, subCategory: `${categoryName} loại ${(subCatId % 5) + 1}` };
  return { ...product, ...group, upload: 0, quanity: null as number | null, price: null as number | null };
});
type Row = (typeof start)[number];

/** The products of a report, with the numbers that it asks for. */
export function ProductsPage() {
  const [rows, setRows] = useState(start);
  const [note, setNote] = useState('');
  const change = (changed: Row, values: object) =>
    setRows((all) => all.map((row) => (row.productId === changed.productId ? { ...row, ...values } : row)));
  return (
    <ProductForm
      rows={rows}
      tabs={removeDuplicate(rows, 'categoryName')}
      isEntered={({ quanity, price }) => has(quanity) || has(price)}
      onChange={change}
      onMark={change}
      canEdit={() => true}
      renderHead={() => <CategoryNote text={note} isOpen onChange={setNote} />}
      renderRow={(row, index) => <ProductCard row={row} index={index} fields={fields} />}
    />
  );
}
