import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { space } from '@/Themes/tokens';
import { Fact, Limit } from './Fact';
import { PeriodFields } from './PeriodFields';
import { RequestTabs } from './RequestTabs';
import { monthSoFar } from './request';
import type { ViewProps } from './useRequests';

/** The requests of a period, and a button for a new one. */
export function HistoryView({ requests }: ViewProps) {
  const { employeeName, employeeCode } = useAppState((state) => state.userinfo);
  const { remaining, open, begin } = requests;
  const [initialPeriod] = useState(monthSoFar);
  const list = usePeriodData({ initialPeriod, load: requests.list, onError: MessageInfo });
  return (
    <View style={styles.view}>
      <View style={styles.head}>
        <View style={styles.facts}>
          <Fact title="Tên nhân viên" value={employeeName} />
          <Fact title="Mã nhân viên" value={employeeCode} />
          <Limit remaining={remaining} />
        </View>
        <PeriodFields days={list.period} onChange={list.show} />
      </View>
      <View style={styles.list}>
        <PeriodBody of={list} busyText="...">
          {(rows) => <RequestTabs rows={rows} onOpen={open} onRetry={list.reload} />}
        </PeriodBody>
      </View>
      <Button title="Đăng kí ngay" icon="plus" onPress={begin} style={styles.begin} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  head: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.m },
  facts: { gap: space.xs },
  list: { flex: 1 },
  begin: { alignSelf: 'flex-end', marginHorizontal: space.l, marginVertical: space.s },
});
