import { StyleSheet } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { agrees, type Checks, online } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { noNetwork } from '@/core/network/network';
import { alertWarning } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { dataUploadSellIn, getDataSellIn } from '@/storage/sellIn/lines';
import { font, space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { hasUnsent, type Waiting } from '../../kit/frame/unsent';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { CreateItemSellIn } from './CreateItemSellIn';
import { LineCard } from './LineCard';
import { sendLines } from './sendLines';
import { useLines } from './useLines';

const nothingToSend = 'Không có dữ liệu SellIn, Vui lòng thêm dữ liệu số bán trước khi gửi dữ liệu';

const checks: Checks<Waiting> = [
  hasUnsent(getDataSellIn, () => alertWarning(nothingToSend)),
  agrees('Gửi báo cáo', 'Sau khi gửi dữ liệu sẽ không thể điều chỉnh, Bạn có chắc chắn không?', 'Có', 'Không'),
  online('info', noNetwork, 'Lỗi'),
];

/** A list with at least this many lines ends with "Đã xem hết". */
const longList = 8;

/** What a store orders from its distributors in a visit. */
export function SellIn({ navigation }: ScreenProps) {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const visit = { ...useAppState((state) => state.workinfo), reportId };
  const { rows: lines, form, selection, reload, isLoading, ...actions } = useLines(visit);
  const report = useVisitReport({
    closedBy: ['lock', 'otherDay'],
    // More lines can be added after a send.
    isSent: false,
    read: async ({ visit }): Promise<Waiting> => ({ visit, unsent: (await dataUploadSellIn(visit)).res }),
    checks,
    send: (_, { visit }) => actions.send(() => sendLines(visit)),
  });
  const [isDeleting, run] = useBusy();
  const remove = () => void run(actions.removeChosen);

  if (form) return <CreateItemSellIn form={form} />;
  const mayDelete = selection.isOn && !report.isLocked && !report.isClosed;
  const isBusy = report.busy || isDeleting;
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={selection.isOn ? `Đã chọn (${selection.chosen.length})` : undefined}
      left={selection.isOn ? { iconLeft: 'times', leftFunc: selection.end } : undefined}
      middle={{ iconMiddle: 'plus', middleFunc: !report.isLocked && !isBusy && actions.add }}
      button={mayDelete ? { iconRight: 'trash', rightFunc: remove } : undefined}
      isLoading={isLoading}
    >
      <GroupedList
        rows={lines ?? []}
        levels={[{ by: 'dealerId', title: ({ dealerName }) => dealerName ?? '' }]}
        empty="Chưa có đơn hàng"
        extraData={[selection.chosen, isBusy]}
        refreshTitle="Đang tải dữ liệu"
        onRefresh={reload}
        footer={<AppText style={styles.end}>{Number(lines?.length) >= longList && 'Đã xem hết'}</AppText>}
        renderRow={(line) => (
          <LineCard
            line={line}
            isChosen={selection.has(line)}
            disabled={isBusy}
            onPress={() => actions.press(line)}
            onLongPress={() => actions.hold(line)}
          />
        )}
      />
      <FloatActionButton
        typeAction={TypeFAB.pressItem}
        iconActionName="clipboard-list"
        onAction={() => navigation.navigate('confirmsellin')}
        containerStyle={styles.history}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  end: { padding: space.l, paddingBottom: 120, textAlign: 'center', fontSize: font.small },
  history: { bottom: space.xl },
});
