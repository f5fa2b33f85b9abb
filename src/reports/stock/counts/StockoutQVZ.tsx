import { useState } from 'react';
import { FormGroup } from '@/components/form/FormGroup';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { plainAlert } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getStockUpload, insertHistory, isStockSent, reopenStock } from '@/storage/stock/entries';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { PickedProducts } from '../../kit/productPicks/PickedProducts';
import { noPicks } from '../../kit/productPicks/picks';
import { edition, type StockRows } from './editions';
import { CountedItem } from './RenderItemData';
import { usePickedStock } from './usePickedStock';

const locked = { iconRight: 'check', rightFunc: () => plainAlert('Báo cáo đã khóa') };

/** The stock of a store by brand, category and sub-category, from its last one on. */
export function StockoutQVZ({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const visit = useAppState((state) => state.workinfo);
  const { data: isSent, change } = useLoaded(async () => {
    const sent = await isStockSent(visit);
    if (!sent) await insertHistory(visit);
    return sent;
  });
  const report = useVisitReport<{ rows: StockRows }>({
    closedBy: [],
    isSent,
    read: async () => ({ rows: await getStockUpload(visit.workId ?? 0) }),
    checks: edition.checks,
    reopen: ({ visit }) => reopenStock(visit).then(() => change(() => false)),
    send: ({ rows }, { visit }) => edition.send(rows, visit, () => change(() => true)),
  });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      button={report.isSent ? locked : undefined}
      isLoading={isSent === undefined}
    >
      <Entries key={String(isSent)} isSent={report.isSent} />
    </ReportPage>
  );
}

function Entries({ isSent }: { isSent: boolean }) {
  const [picks, setPicks] = useState(noPicks);
  const [isDone, setDone] = useState(false);
  const { rows, note, writeNote, clear, form } = usePickedStock(picks, isDone, isSent);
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
      clear={isSent ? undefined : clear}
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
          onClearTextAndroid={writeNote}
        />
      )}
    </PickedProducts>
  );
}
