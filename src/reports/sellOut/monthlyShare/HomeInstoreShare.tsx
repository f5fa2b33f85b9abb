import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Card } from '@/components/view/Card';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Message, MessageInfo } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { font, radius, space, touch } from '@/Themes/tokens';
import { ReportInstoreShare } from './ReportInstoreShare';
import { getInstoreShareByShop, type Share, type ShareRow, sendInstoreShareByShop } from './shareRequests';

const noShare: Share = { rows: [], categories: [], brands: [] };

/** What the brands have sold in a store in a month. */
export function HomeInstoreShare({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const share = usePeriodData<MonthChoice, Share>({
    load: (month) => getInstoreShareByShop(shopId, month),
    initialPeriod: monthOf(new Date()),
    onError: MessageInfo,
  });
  const [isAdding, setAdding] = useState(false);
  const [, run] = useBusy();

  const closeForm = () => {
    setAdding(false);
    void share.reload();
  };
  const remove = async (row: ShareRow) => {
    const { isAccepted, isLost } = await sendInstoreShareByShop({ ...row, typeSend: 'DELETE' });
    if (isAccepted) ToastSuccess('Đã xoá', 'Thông báo', 'top');
    else ToastError('Xảy ra lỗi khi xoá dữ liệu', 'Thông báo', 'top');
    // Without this, a second press on the deleted row would delete an equal one.
    if (isAccepted || isLost) await share.reload();
  };
  const askToRemove = (row: ShareRow) => Message('Chú ý', 'Bạn có chắc chắn muốn xoá?', () => run(() => remove(row)));
  return (
    <Page>
      <HeaderCustom
        title="Báo cáo số bán"
        subTitle={phrase`${share.period.monthname} - ${share.period.yearname}`}
        leftFunc={navigation.goBack}
        iconMiddle="filter"
        middleFunc={() => share.choose(chooseMonth)}
      />
      <PeriodBody of={share} busyText="Đang cập nhật dữ liệu">
        {({ rows }) => (
          <GroupedList
            rows={rows}
            renderRow={(row, index) => <ItemHomeResRow key={index} row={row} onDelete={() => askToRemove(row)} />}
            footer={<View style={{ height: height / 2 }} />}
          />
        )}
      </PeriodBody>
      {!share.isLoading && (
        <FloatActionButton typeAction={TypeFAB.pressItem} iconActionName="add" onAction={() => setAdding(true)} />
      )}
      <ReportInstoreShare isOpen={isAdding} share={share.data ?? noShare} closeModal={closeForm} />
    </Page>
  );
}

function ItemHomeResRow({ row, onDelete }: { row: ShareRow; onDelete: () => void }) {
  const { fill, ink } = filled(useColors().primary);
  const { competitorName, categoryName, month, year, note, quantity } = row;
  const lines = [
    categoryName && `Ngành hàng : ${categoryName}`,
    month && year && `Tháng : ${month}-${year}`,
    note && `Ghi chú : ${note}`,
  ];
  return (
    <View style={styles.item}>
      <GmailStyleSwipeableRow deleteItem={onDelete}>
        <Card style={styles.row}>
          <View style={styles.texts}>
            <AppText style={styles.brand}>{`Hãng : ${competitorName ?? ''}`}</AppText>
            {lines.map(
              (line) =>
                !!line && (
                  <AppText key={line} style={styles.line}>
                    {line}
                  </AppText>
                ),
            )}
          </View>
          <View style={[styles.quantity, { backgroundColor: fill }]}>
            <AppText style={[styles.number, { color: ink }]}>{quantity}</AppText>
          </View>
        </Card>
      </GmailStyleSwipeableRow>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: space.l, marginTop: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1, gap: 2 },
  brand: { fontWeight: '700' },
  line: { fontSize: font.small },
  quantity: {
    minWidth: touch,
    height: touch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.s,
  },
  number: { fontWeight: '700' },
});
