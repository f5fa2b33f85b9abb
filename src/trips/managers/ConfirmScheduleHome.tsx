import { StyleSheet, View } from 'react-native';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';
import { shownDay } from '../model/days';
import { chooseDays } from '../parts/chooseDays';
import { ConfirmationRow } from './ConfirmationRow';
import { everybody } from './rows';
import { SearchActionSheet } from './SearchActionSheet';
import { useConfirmations } from './useConfirmations';

/** A manager confirms or rejects trips, as planned and as made. Decisions on the trips in view are sent together. */
export function ConfirmScheduleHome({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const { list, shown, fault, isSending, employeeId, ...confirmations } = useConfirmations(navigation);
  const { fromDate, toDate } = list.period;
  const search = () =>
    SearchActionSheet({
      data: list.data?.employees ?? [],
      chosen: employeeId,
      actionResult: confirmations.showEmployee,
    });
  const choosePeriod = async () => {
    const days = await chooseDays(list.period);
    if (days) await confirmations.showPeriod(days);
  };
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        leftFunc={navigation.goBack}
        iconMiddle="search"
        middleFunc={!!list.data && search}
        iconRight="cloud-upload-alt"
        rightFunc={!!list.data && confirmations.send}
        disabled={list.isLoading}
        busy={isSending}
      />
      <View style={styles.period}>
        <Labelled label="Ngày công tác">
          <ChosenField
            label="Ngày công tác"
            icon="calendar-alt"
            text={`${shownDay(fromDate)} - ${shownDay(toDate)}`}
            hint=""
            isOpen={!isSending}
            onPress={choosePeriod}
          />
        </Labelled>
      </View>
      <PeriodBody of={list} busyText="Đang cập nhật dữ liệu">
        {() => (
          <FaultPlace value={fault}>
            {employeeId !== everybody && (
              <Button kind="plain" title="Xem tất cả nhân viên" onPress={() => confirmations.showEmployee(everybody)} />
            )}
            <GroupedList
              rows={shown}
              id="key"
              empty="Không có chuyến công tác"
              extraData={isSending}
              renderRow={({ key, row, decisions }, index) => (
                <>
                  {row.isParent && (
                    <AppText role="heading" style={styles.person}>
                      {phrase`${index + 1}. ${row.employeeCode} - ${row.employeeName}`}
                    </AppText>
                  )}
                  <ConfirmationRow
                    key={key}
                    row={row}
                    decisions={decisions}
                    isBusy={isSending}
                    onDecide={(version, decision) => confirmations.decide(key, version, decision)}
                  />
                </>
              )}
            />
          </FaultPlace>
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  period: { paddingHorizontal: space.l, paddingVertical: space.m },
  person: { fontWeight: '700', paddingHorizontal: space.l, paddingBottom: space.s },
});
