import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { searched } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { space } from '@/Themes/tokens';
import { MapApp } from '../map/MapApp';
import { DayButton } from '../workingDay/DayButton';
import { StartView } from '../workingDay/StartView';
import { exactWords } from './cardWords';
import { ListHeader } from './ListHeader';
import { StoreCard } from './StoreCard';
import { useOpenStore } from './useOpenStore';
import { useShopList } from './useShopList';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** Shown until the first read. */
  shops?: StoreOfDay[];
  /** Homes that show the list have a header of their own. */
  header?: 'none';
  /** No store opens while this is true. */
  loading?: boolean;
}

const searchIn = ['shopName', 'shopCode'] as const;

/** The stores of the day. The user also starts and ends the working day here. */
export function ShopList({ navigation, shops, header, loading = false }: Props) {
  const { backgroundContent } = useColors();
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const { stores = shops, day, refresh, showDay, isOpening } = useShopList();
  const [search, setSearch] = useState('');
  const [isMap, setMap] = useState(false);
  const open = useOpenStore(navigation);

  const page = [styles.page, { backgroundColor: backgroundContent, paddingBottom: bottom }];
  if (!stores) return <View style={page} />;
  if (day?.info.start?.shopCode && !day.info.isStartAction) {
    return <StartView {...day} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />;
  }
  const card = (store: StoreOfDay) => (
    <StoreCard store={store} words={exactWords} me={day?.position} onPress={() => !loading && open(store)} />
  );
  return (
    <View style={page}>
      {header !== 'none' && <ListHeader navigation={navigation} isMap={isMap} onMap={setMap} />}
      {isMap ? (
        <MapApp slist={searched(stores, search, searchIn)} renderStore={card} />
      ) : (
        <>
          {stores.length > 7 && (
            <View style={styles.search}>
              <SearchField placeholder="Tìm kiếm cửa hàng" value={search} onChange={setSearch} />
            </View>
          )}
          <GroupedList
            rows={isSignedIn ? stores : []}
            search={search}
            searchIn={searchIn}
            renderRow={card}
            empty="Chưa có danh sách cửa hàng"
            onRefresh={refresh}
            refreshTitle="Cập nhật cửa hàng..."
            footer={<View style={styles.end} />}
          />
          {day?.info.isShow && (
            <View style={[styles.stop, { marginBottom: bottom }]}>
              <DayButton label="Ngày làm việc" icon="stop" size={96} busy={isOpening} onPress={showDay} />
            </View>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: space.l, marginTop: space.l },
  stop: { position: 'absolute', left: 0, bottom: 0 },
  end: { height: 110 },
});
