import { LoadingView } from '@/components/loading/LoadingView';
import { removeDuplicate } from '@/core/format/lists';
import type { DisplayedProduct } from '@/storage/display/products';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { CategoryNote } from '../../kit/productForm/CategoryNote';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { useDisplayRows } from '../frame/useDisplayRows';

interface Props {
  report: VisitReport;
  listInput: readonly ListInput[];
  /** Without headings, and only with the categories that have products. */
  isPlain?: true;
}

const hasOneOf =
  (...numbers: (keyof DisplayedProduct)[]) =>
  (row: DisplayedProduct) =>
    numbers.some((name) => has(row[name]));
const usual = { isEntered: hasOneOf('quanity', 'price', 'quantityStock', 'quantitySuggest', 'fsmValue') };
const plain = {
  levels: [],
  filters: { entered: 'Sản phẩm đã nhập' },
  isEntered: hasOneOf('quanity', 'price', 'quantityStock'),
};

/** The own brand's products of a visit with their numbers, and a note for each category. */
export function InputDisplayStock({ report, listInput, isPlain }: Props) {
  const { rows, tabs, writeNote, clear, form } = useDisplayRows(report);
  if (!rows || !tabs) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <ProductForm
      {...form}
      {...(isPlain ? plain : usual)}
      rows={rows}
      tabs={isPlain ? removeDuplicate(rows, 'categoryName') : tabs}
      tools={(_, showAll) => [
        clearing({
          title: 'Xóa dữ liệu đã nhập',
          ask: askToClear(),
          isSent: report.isClosed,
          clear: () => clear().then(showAll),
        }),
      ]}
      renderHead={(tab) => (
        <CategoryNote
          placeholder={isPlain && 'Nhập ghi chú ở đây.'}
          text={rows.find(({ displayRef }) => displayRef === tab.displayRef)?.displayComment}
          isOpen={report.isOpen}
          onChange={(text) => writeNote(tab, text)}
        />
      )}
      renderRow={(row, index) => <ProductCard row={row} index={index} fields={listInput} />}
    />
  );
}

export const displayAndStock: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanity' },
  { id: 2, name: 'Tồn kho', displayType: 'quantityStock' },
];

export const InputDisplayStockNolwen = ({ report }: Pick<Props, 'report'>) => (
  <InputDisplayStock isPlain report={report} listInput={displayAndStock} />
);
