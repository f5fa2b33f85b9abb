import { type ContextType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Button } from '@/components/view/Button';
import type { ScreenProps } from '@/core/navigation/navigation';
import { plainAlert } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getStockUpload, insertHistory, isStockSent, reopenStock } from '@/storage/stock/entries';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import { RowFormContext } from '../productForm/rowForm';
import { ProductPicks } from '../productPicks/ProductPicks';
import { noPicks, sections } from '../productPicks/picks';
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
    <>
      <View style={styles.top}>
        <View style={styles.buttons}>
          <Button title="Đã nhập" chosen={isDone} onPress={() => setDone(!isDone)} />
          <Button kind="quiet" icon="trash" title="Clear" disabled={isSent} onPress={clear} />
        </View>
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
        <ProductPicks picks={picks} onPick={setPicks} offered={edition.picks} />
      </View>
      <RowFormContext value={form as ContextType<typeof RowFormContext>}>
        <GroupedList
          rows={rows}
          id="productId"
          levels={sections}
          extraData={form}
          empty="Không có sản phẩm"
          renderRow={(row, index) => <CountedItem item={row} index={index} />}
        />
      </RowFormContext>
    </>
  );
}

const styles = StyleSheet.create({
  top: { gap: space.s, padding: space.l, paddingBottom: space.s },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
});
