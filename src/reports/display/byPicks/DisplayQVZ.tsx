import { useState } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import { type Checks, online } from '@/core/checks/checks';
import { startsGroup } from '@/core/format/lists';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { alertNotify } from '@/core/overlay/dialogs';
import { getDisplayResult } from '@/storage/display/entries';
import { displayPhotoType } from '@/storage/display/photoType';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { showFormNote } from '../../kit/notes/FormNote';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { PickedProducts } from '../../kit/productPicks/PickedProducts';
import { noPicks, type PickedItem } from '../../kit/productPicks/picks';
import { someRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import { type Entered, send } from './sending';
import { usePickedDisplay } from './usePickedDisplay';

const locked = { iconRight: 'check', rightFunc: () => alertNotify('Báo cáo đã khóa') };
const checks: Checks<{ rows: Entered }> = [
  sureToSend,
  online('info'),
  someRow(() => true, { text: 'Vui lòng làm báo cáo.' }),
];

/** The display of a store by brand, category and sub-category. It starts with the quantities of the last display. */
export function DisplayQVZ({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const report = useVisitReport<{ rows: Entered }>({
    read: async ({ visit }) => ({ rows: await getDisplayResult(visit) }),
    checks,
    send: ({ rows }, { visit }) => send(rows, visit),
  });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      button={report.isSent ? locked : undefined}
    >
      <Entries navigation={navigation} report={report} />
    </ReportPage>
  );
}

const quantity = { id: 1, name: 'Số lượng', displayType: 'quanity' };

function Entries({ navigation, report }: { navigation: Navigation; report: VisitReport }) {
  const { isOpen } = report;
  const [picks, setPicks] = useState(noPicks);
  const [isDone, setDone] = useState(false);
  const { rows, noteOf, validateNote, clear, form } = usePickedDisplay(report, picks, isDone);
  if (!rows) return <LoadingView isLoading title="Đang tải dữ liệu..." />;

  const openNote = (item: PickedItem) =>
    showFormNote({
      text: noteOf(item),
      placeholder: 'Nhập ghi chú ở đây.',
      isOpen,
      confirm: 'Lưu',
      onConfirm: (text) => validateNote(item, text),
    });
  return (
    <PickedProducts
      rows={rows}
      form={{ ...form, canEdit: () => isOpen }}
      picks={picks}
      onPick={setPicks}
      isDone={isDone}
      onDone={setDone}
      clear={isOpen ? clear : undefined}
      renderRow={(row, index) => (
        <>
          {startsGroup(row, 'division', 'categoryName', 'subCategory') && (
            <CategoryPhotos
              navigation={navigation}
              category={displayPhotoType(row.division ?? '', row.categoryName, row.subCategory)}
              by="is"
              isClosed={!isOpen}
              onNote={() => openNote(row)}
            />
          )}
          <ProductCard
            row={row}
            index={index}
            beside={
              <ProductField row={row} input={quantity} index={index} placeholder="số lượng" style={{ width: 110 }} />
            }
          />
        </>
      )}
    />
  );
}
