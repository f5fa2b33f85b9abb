import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import { SearchLine } from '../../parts/SearchLine';
import { showSettings } from './ActionFilter';
import { GroupStatus } from './GroupStatus';
import { askForReport } from './NotifyDisplayReport';
import { StoreCard } from './StoreCard';
import { type DisplayStatusRow, everything, filtered, type StatusFilter } from './statuses';

/** Shows the state of each store's display report. The manager can ask the employees there for it. */
export function StatisticalDisplay({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { greylight } = useColors();
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { data, ...stores } = useLoaded(() => dataOf<DisplayStatusRow[]>(DashboardAPI.GetSummaryDisplayStatus));
  // Until the user sets a filter, the stores are in the server's order.
  const [filter, setFilter] = useState<StatusFilter>();
  const itemFilter = filter ?? everything;
  const change = (part: Partial<StatusFilter>) => setFilter((known = everything) => ({ ...known, ...part }));
  const reload = () => {
    setFilter(undefined);
    return stores.reload();
  };
  const open = async (store: DisplayStatusRow) => {
    await dispatch(AppCreateAction.SetShopInfo(store));
    navigation.navigate('profileshops');
  };
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={navigation.goBack}
        iconRight="cogs"
        rightFunc={() => void showSettings({ itemFilter, onFilter: change })}
      />
      <PeriodBody
        of={{ ...stores, reload, data: stores.hasFailed ? undefined : data }}
        busyText="Đang cập nhật dữ liệu"
      >
        {(rows) => (
          <>
            <SearchLine
              placeholder="Tìm kiếm cửa hàng"
              value={itemFilter.search}
              onChange={(search) => change({ search })}
            />
            <GroupStatus data={rows} itemFilter={itemFilter} onChange={(groupName) => change({ groupName })} />
            <GroupedList
              id="shopId"
              rows={filter ? filtered(rows, filter) : rows}
              renderRow={(item) => (
                <StoreCard
                  store={item}
                  onPress={() => open(item)}
                  onAsk={() => void askForReport({ itemData: item })}
                />
              )}
              empty=""
              footer={<AppText style={[styles.end, { color: greylight }]}>Đã xem hết</AppText>}
              onRefresh={reload}
            />
          </>
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  end: { fontSize: font.tiny, textAlign: 'center', padding: space.l },
});
