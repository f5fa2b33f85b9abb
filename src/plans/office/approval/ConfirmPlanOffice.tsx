import { useState } from 'react';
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
import { useBusy } from '@/core/view/useBusy';
import { useLater } from '@/core/view/useLater';
import { useLoaded } from '@/core/view/useLoaded';
import { loadNear } from '@/storage/plans/near';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { confirmRequests } from './ConfirmSheet';
import { type AskedDay, askedDay, firstOf, rowsIn } from './days';
import { ViewSummaryConfirm } from './ViewSummaryConfirm';

/** Loads three months, because old requests may still wait for a decision, and others are made ahead. */
async function nearMonths(known: readonly AskedDay[]) {
  const today = dayjs();
  const days = await loadNear(
    [today.subtract(1, 'month'), today, today.add(1, 'month')],
    today,
    (month) => WorkingPlanAPI.GetPlanOfficeConfirm(month.year(), month.month() + 1),
    (month) => known.some(({ date }) => month.isSame(date, 'month')),
  );
  return days.flat().map(askedDay);
}

/** Shows a manager the requests of office staff, by day. */
export function ConfirmPlanOffice({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const asked = useLoaded((): Promise<AskedDay[] | undefined> => nearMonths(asked.now() ?? []).catch(told));
  const [isRefreshing, run] = useBusy();
  const [search, setSearch] = useState('');
  // The letter that was typed shows at once, the days it finds a moment later.
  const wanted = useLater(search);
  return (
    <Page>
      <HeaderCustom title={menuNameVN || 'Xác nhận công'} leftFunc={navigation.goBack} />
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm ..." value={search} onChange={setSearch} />
      </View>
      {/* The list stays visible while it reloads after a decision. */}
      <PeriodBody
        of={{ ...asked, isLoading: asked.data ? isRefreshing : asked.isLoading }}
        busyText="Đang cập nhật dữ liệu"
      >
        {(days) => {
          const rows = rowsIn(searched(days, wanted, ['words']));
          return (
            <GroupedList
              key={wanted ? 'found' : 'all'}
              rows={rows}
              search={wanted}
              first={wanted ? undefined : firstOf(rows)}
              onRefresh={() => run(asked.reload)}
              renderRow={(row) => (
                <ViewSummaryConfirm
                  row={row}
                  onPress={(employee) => confirmRequests({ day: row.day, employee, onSent: () => void asked.reload() })}
                />
              )}
            />
          );
        }}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { padding: space.l, paddingBottom: space.xs } });
