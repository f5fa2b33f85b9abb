/*
 * Shows the stock counts of a visit in a report frame and sends them. The counts exist twice:
 * `Entries` shows the rows of `usePickedStock`, which saves an entry at once, while `read` fetches
 * the rows to check and send from storage again. The frame therefore needs no access to the list's
 * state, and brand or category picks don't narrow what is sent. The checks, the sending, the note
 * field and the offered picks come from `edition`.
 */
import { useState } from 'react';
import { FormGroup } from '@/components/form/FormGroup';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { plainAlert } from '@/core/overlay/dialogs';
import { getStockUpload } from '@/storage/stock/entries';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { PickedProducts } from '../../kit/productPicks/PickedProducts';
import { noPicks } from '../../kit/productPicks/picks';
import { edition, type StockRows } from './editions';
import { CountedItem } from './RenderItemData';
import { usePickedStock } from './usePickedStock';

/**
 * Takes the place of the frame's button once the report is sent. Its press only shows an alert.
 */
const locked = { iconRight: 'check', rightFunc: () => plainAlert('Báo cáo đã khóa') };

/** The stock of a store, starting from its last one. The user narrows the products by brand and category. */
export function StockoutQVZ({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const report = useVisitReport<{ rows: StockRows }>({
    closedBy: [],
    // A visit without a work id is looked up as 0.
    read: async ({ visit }) => ({ rows: await getStockUpload(visit.workId ?? 0) }),
    checks: edition.checks,
    send: ({ rows }, { visit }) => edition.send(rows, visit),
  });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      button={report.isSent ? locked : undefined}
    >
      <Entries report={report} />
    </ReportPage>
  );
}

function Entries({ report }: { report: VisitReport }) {
  // `picks` and `isDone` live here because both the hook, which loads rows by them, and
  // `PickedProducts`, which changes them, need them.
  const [picks, setPicks] = useState(noPicks);
  const [isDone, setDone] = useState(false);
  const { rows, note, writeNote, clear, form } = usePickedStock(report, picks, isDone);
  // Only the first load shows this. An empty list is truthy and goes on to `PickedProducts`.
  if (!rows) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <PickedProducts
      rows={rows}
      form={form}
      picks={picks}
      onPick={setPicks}
      offered={edition.picks}
      isDone={isDone}
      onDone={setDone}
      clear={report.isSent ? undefined : clear}
      renderRow={(row, index) => <CountedItem item={row} index={index} />}
    >
      {edition.hasNote && (
        <FormGroup
          editable
          multiline
          numberOfLines={3}
          placeholder="Nhập ghi chú ở đây"
          value={note ?? ''}
          handleChangeForm={writeNote}
        />
      )}
    </PickedProducts>
  );
}
