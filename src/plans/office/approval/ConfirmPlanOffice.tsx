import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import { searched } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { told } from '@/core/request/told';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { confirmRequests } from './ConfirmSheet';
import { askedDay, rowsIn } from './days';
import { ViewSummaryConfirm } from './ViewSummaryConfirm';

/** A request outlasts its month when nobody decides in time, and another is made ahead. */
async function nearMonths() {
  const months = [-1, 0, 1].map((ahead) => dayjs().add(ahead, 'month'));
  const days = await Promise.all(
    months.map((month) => WorkingPlanAPI.GetPlanOfficeConfirm(month.year(), month.month() + 1)),
  );
  return days.flat().map(askedDay);
}

/** What the office asks for, by day, for who decides. */
export function ConfirmPlanOffice({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const asked = useLoaded(() => nearMonths().catch(told));
  const [search, setSearch] = useState('');
  // The letter that was typed shows at once, the days it finds a moment later.
  const wanted = useDeferredValue(search);
  const reload = () => void asked.reload();
  return (
    <Page>
      <HeaderCustom title={menuNameVN || 'Xác nhận công'} leftFunc={navigation.goBack} />
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm ..." value={search} onChange={setSearch} />
      </View>
      <PeriodBody of={asked} busyText="Đang cập nhật dữ liệu">
        {(days) => (
          <GroupedList
            rows={rowsIn(searched(days, wanted, ['words']))}
            id="key"
            onRefresh={reload}
            renderRow={(row) => (
              <ViewSummaryConfirm
                row={row}
                onPress={(employee) => confirmRequests({ day: row.day, employee, onSent: reload })}
              />
            )}
          />
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { padding: space.l, paddingBottom: space.xs } });
