import { LoadingView } from '@/components/loading/LoadingView';
import { Message } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId, _competitorName } from '@/editions/config';
import { updateNoteDisplayReport } from '@/storage/display/entries';
import {
  clearAllDataDisplay,
  type DisplayedProduct,
  getDisplayProduct,
  getlistTabCompetitor,
  updateItemDisplay,
} from '@/storage/display/products';
import { useReportRows } from '../frame/useReportRows';
import { CategoryNote } from '../productForm/CategoryNote';
import { ProductForm } from '../productForm/ProductForm';
import type { ListInput } from '../rules/entries';

interface Props {
  /** 1: sent, or of another day. */
  Status: number;
  listInput: readonly ListInput[];
}

const columns = ['quanity', 'price', 'quantityStock', 'quantitySuggest', 'fsmValue'] as const;
const isEntered = (row: DisplayedProduct) => columns.some((name) => row[name] !== null);

/** The own brand's products of a visit with their numbers, and a note for each category. */
export function InputDisplayStock({ Status, listInput }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data: tabs } = useLoaded(() => getlistTabCompetitor(_competitorId));
  const { rows, edit, put, reload } = useReportRows({
    report: { ...visit, reportId },
    load: () => getDisplayProduct(visit),
    id: 'productId',
    save: ({ productId }, values) => updateItemDisplay({ productId, ...values }, visit),
  });
  if (!rows || !tabs) return <LoadingView isLoading title="Đang tải dữ liệu..." />;

  const write = (displayRef: string | null, displayComment: string) => {
    put((row) => row.displayRef === displayRef, { displayComment });
    void updateNoteDisplayReport({
      workId: visit.workId ?? null,
      displayRef,
      displayComment,
      division: _competitorName,
    });
  };
  const clear = () =>
    new Promise<boolean>((done) => {
      if (Status === 1) {
        ToastError('Dữ liệu đã được gửi lên hệ thống bạn không thể xóa!');
        return done(true);
      }
      const text = 'Bạn có chắc chắn muốn xóa hết dữ liệu đã nhập ?';
      Message(
        'Chú ý',
        text,
        () =>
          void clearAllDataDisplay(visit)
            .then(reload)
            .then(() => done(true)),
        () => done(false),
      );
    });
  return (
    <ProductForm
      rows={rows}
      tabs={tabs}
      fields={listInput}
      isEntered={isEntered}
      onChange={edit}
      onMark={({ productId }, marks) => put((row) => row.productId === productId, marks)}
      tools={() => [{ icon: 'trash', title: 'Xóa dữ liệu đã nhập', isDangerous: true, onPress: clear }]}
      renderHead={({ displayRef }, [first]) => (
        <CategoryNote text={first?.displayComment} isOpen={Status !== 1} onChange={(text) => write(displayRef, text)} />
      )}
    />
  );
}
