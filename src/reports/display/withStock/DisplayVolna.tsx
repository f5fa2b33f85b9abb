import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { DisplayedProduct } from '@/storage/display/products';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { useDisplayRows } from '../frame/useDisplayRows';

const listInput: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanityDisplay' },
  { id: 2, name: 'Tồn kho', displayType: 'quanity' },
  { id: 3, name: 'Đề xuất', displayType: 'quantitySuggest' },
  { id: 4, name: 'Giá', displayType: 'price' },
];
const filters = { entered: 'Đã nhập' };
const isEntered = ({ quanityDisplay, quanity, quantitySuggest, price }: DisplayedProduct) =>
  [quanityDisplay, quanity, quantitySuggest, price].some(has);
const noHeadings: [] = [];
const anyAmount = () => undefined;

const noSend = { isSent: false, read: () => undefined, checks: [], send: async () => undefined };

/** The own brand's numbers, which another report sends. */
export function DisplayVolna({ navigation }: ScreenProps) {
  const report = useVisitReport(noSend);
  return (
    <ReportPage navigation={navigation} report={report} button={{}}>
      <Entries report={report} />
    </ReportPage>
  );
}

function Entries({ report }: { report: VisitReport }) {
  const { rows, tabs, form } = useDisplayRows(report);
  if (!rows || !tabs) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;
  // What is entered after the other report was sent would never reach the server.
  const isOpen = report.isOpen && rows[0]?.upload !== 1;
  return (
    <ProductForm
      {...form}
      canEdit={() => isOpen}
      rows={rows}
      tabs={tabs}
      isEntered={isEntered}
      filters={filters}
      levels={noHeadings}
      titleOf={(category) => category ?? ''}
      renderRow={(row, index) => <ProductCard row={row} index={index} fields={listInput} ruleOf={anyAmount} />}
    />
  );
}
