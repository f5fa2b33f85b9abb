import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { told } from '@/core/request/told';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { confirmRequests } from './ConfirmSheet';
import { askedDay } from './days';
import { ViewSummaryConfirm } from './ViewSummaryConfirm';

async function thisMonth() {
  const now = dayjs();
  const days = await WorkingPlanAPI.GetPlanOfficeConfirm(now.year(), now.month() + 1);
  return days.map(askedDay);
}

/** What the office asks for this month, by day, for who decides. */
export function ConfirmPlanOffice({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const month = useLoaded(() => thisMonth().catch(told));
  const [search, setSearch] = useState('');
  const reload = () => void month.reload();
  return (
    <Page>
      <HeaderCustom title={menuNameVN || 'Xác nhận công'} leftFunc={navigation.goBack} />
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm ..." value={search} onChange={setSearch} />
      </View>
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(days) => (
          <GroupedList
            rows={days}
            search={search}
            searchIn={['words']}
            onRefresh={reload}
            renderRow={(day) => (
              <ViewSummaryConfirm
                day={day}
                onPress={(employee) => confirmRequests({ day, employee, onSent: reload })}
              />
            )}
          />
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { padding: space.l, paddingBottom: space.m } });
