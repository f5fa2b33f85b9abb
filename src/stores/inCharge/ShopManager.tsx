/*
 * Shows the stores in the user's charge as a list or on a map. The stores are loaded, narrowed by
 * the filter and then searched by text, and both views draw the result with the same card. A press
 * on an action goes to `useQuickActions`, which gets the menu entry that the screen was opened
 * with.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { searched } from '@/core/format/text';
import { useWayBack } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { MapApp } from '../map/MapApp';
import { FilterButton } from './FilterButton';
import { StoreInChargeCard } from './StoreInChargeCard';
import type { StoreInCharge } from './storeInCharge';
import { useQuickActions } from './useQuickActions';
import { useStoreFilter } from './useStoreFilter';
import { useStoresInCharge } from './useStoresInCharge';

/**
 * Shared by the list and the map, so that a search finds the same stores in both.
 */
const searchIn = ['shopCode', 'shopName', 'address', 'dealerName', 'levelName'] as const;

/** The stores in a supervisor's charge, each with the actions that are possible without a planned visit. */
export function ShopManager({ navigation }: ScreenProps) {
  const kpiinfo = useAppState((state) => state.kpiinfo);
  // Keeps the value of the first render. Title, filter and actions stay with this entry even if
  // `kpiinfo` changes while the screen is open.
  const [menu] = useState(kpiinfo);
  const { stores, position, isLoading, reload } = useStoresInCharge();
  const filter = useStoreFilter(stores, menu.id);
  const [search, setSearch] = useState('');
  const [isMap, setMap] = useState(false);
  const act = useQuickActions(navigation, menu);
  useNoVisitAfterwards();

  const leaveMap = () => setMap(false);
  // While the map is shown, going back returns to the list instead of leaving the screen. The left
  // button of the header does the same.
  useWayBack(isMap, leaveMap);

  const card = (store: StoreInCharge) => <StoreInChargeCard store={store} me={position} onAction={act} />;
  // The search text and the filter are held outside this element, so they survive a switch to the
  // map and back.
  const list = (
    <>
      <View style={styles.top}>
        <SearchField
          placeholder="Tìm kiếm cửa hàng"
          value={search}
          onChange={setSearch}
          containerStyle={styles.search}
        />
        <FilterButton count={filter.count} onPress={filter.ask} />
      </View>
      <GroupedList
        rows={filter.shown}
        id="shopId"
        search={search}
        searchIn={searchIn}
        renderRow={card}
        empty="Không tìm thấy cửa hàng"
        refreshing={isLoading}
        onRefresh={() => void reload()}
        refreshTitle="Cập nhật dữ liệu..."
        footer={<View style={styles.end} />}
      />
    </>
  );
  // The loading view is for the first load only: once there are stores, they stay visible during a
  // reload. If loading ends without any, a retry is offered. The map gets rows that are already
  // searched, whereas `GroupedList` searches by itself.
  return (
    <Page>
      <HeaderCustom
        title={menu.menuNameVN || 'Cửa hàng phụ trách'}
        leftFunc={isMap ? leaveMap : navigation.goBack}
        iconRight={isMap ? 'list' : 'map'}
        rightFunc={() => setMap(!isMap)}
      />
      <LoadingView isLoading={isLoading && !stores} title="Đang cập nhật dữ liệu" />
      {!isLoading && !stores && <NoRows text="" isKnown={false} onRetry={reload} />}
      {!!stores && (isMap ? <MapApp slist={searched(filter.shown, search, searchIn)} renderStore={card} /> : list)}
    </Page>
  );
}

/** Clears the current store and visit when the list is closed. */
function useNoVisitAfterwards() {
  const dispatch = useAppDispatch();
  // The effect does nothing when the screen opens and returns its cleanup, which runs when the
  // screen is removed.
  useEffect(
    () => () => {
      void dispatch(AppCreateAction.SetReport({}));
      void dispatch(AppCreateAction.SetShopInfo(null));
    },
    [dispatch],
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l, paddingTop: space.l },
  search: { flex: 1 },
  end: { height: space.xxl },
});
