import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { Scroller } from '@/components/list/scroller';
import { PeriodBody } from '@/components/period/PeriodBody';
import { showSheet } from '@/components/sheets/sheets';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import { settingsSheet } from './ActionFilter';
import { GroupStatus } from './GroupStatus';
import { requestSheet } from './NotifyDisplayReport';
import { StoreCard } from './StoreCard';
import { type DisplayStatusRow, everything, filtered, type StatusFilter } from './statuses';

/** Which stores have their display report; who works there can be asked for it. */
export function StatisticalDisplay({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { greylight } = useColors();
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const list = useRef<FlashListRef<DisplayStatusRow>>(null);
  const { data, ...stores } = useLoaded(() => dataOf<DisplayStatusRow[]>(DashboardAPI.GetSummaryDisplayStatus));
  // Until the user wants something else, the stores stand in the server's order.
  const [filter, setFilter] = useState<StatusFilter>();
  const itemFilter = filter ?? everything;
  const change = (part: Partial<StatusFilter>) => setFilter((known = everything) => ({ ...known, ...part }));
  const reload = () => {
    setFilter(undefined);
    return stores.reload();
  };
  const choose = (groupName: string | null) => {
    change({ groupName });
    list.current?.scrollToOffset({ offset: 0, animated: true });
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
        rightFunc={() => void showSheet(settingsSheet, { itemFilter, onFilter: change })}
      />
      <PeriodBody
        of={{ ...stores, reload, data: stores.hasFailed ? undefined : data }}
        busyText="Đang cập nhật dữ liệu"
      >
        {(rows) => (
          <>
            <View style={styles.search}>
              <SearchField
                placeholder="Tìm kiếm cửa hàng"
                value={itemFilter.search}
                onChange={(search) => change({ search })}
              />
            </View>
            <GroupStatus data={rows} itemFilter={itemFilter} onChange={choose} />
            <FlashList
              ref={list}
              data={filter ? filtered(rows, filter) : rows}
              renderItem={({ item }) => (
                <StoreCard
                  store={item}
                  onPress={() => open(item)}
                  onAsk={() => void showSheet(requestSheet, { itemData: item })}
                />
              )}
              renderScrollComponent={Scroller}
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              maintainVisibleContentPosition={{ disabled: true }}
              ListFooterComponent={<AppText style={[styles.end, { color: greylight }]}>Đã xem hết</AppText>}
              refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
            />
          </>
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.l, paddingVertical: space.s },
  end: { fontSize: font.tiny, textAlign: 'center', padding: space.l },
});
