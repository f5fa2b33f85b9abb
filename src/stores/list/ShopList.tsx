import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { showSheet } from '@/components/sheets/sheets';
import { useEvent } from '@/core/events/hooks';
import { CheckLocation } from '@/core/location/permission';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState, useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { downloadAll } from '@/storage/download/masterData';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { space } from '@/Themes/tokens';
import { MapApp } from '../map/MapApp';
import { DayButton } from '../workingDay/DayButton';
import { StartView } from '../workingDay/StartView';
import '../workingDay/StopSheet';
import { exactWords } from './cardWords';
import { StoreCard } from './StoreCard';
import { StoreSearch } from './StoreSearch';
import { SHOP_RELOAD_EVENT, useDay } from './useDay';
import { useOpenStore } from './useOpenStore';
import { usePosition } from './usePosition';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** Shown until the first read. */
  shops?: StoreOfDay[];
  /** Homes that show the list have a header of their own. */
  header?: 'none';
  /** No store opens while this is true. */
  loading?: boolean;
}

/** The stores of the day, from its start to its end. */
export function ShopList({ navigation, shops = [], header, loading = false }: Props) {
  const { backgroundContent } = useColors();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const { info, stores = shops, load } = useDay();
  const { position, locate } = usePosition();
  const [search, setSearch] = useState('');
  const [isMap, setMap] = useState(false);
  const open = useOpenStore(navigation);
  const reason = useRef('');

  useStoreOfVisit(load);
  const start = useEffectEvent(() => void CheckLocation(locate));
  useEffect(() => start(), []);
  useEvent('RELOAD_WORKING_STATUS', () => void load());

  const [isDownloading, download] = useBusy();
  const refresh = () =>
    download(async () => {
      await downloadAll((message, succeeded) => (succeeded ? ToastSuccess : ToastError)(message, 'Thông báo', 'top'));
      await load();
    });

  const [isOpening, run] = useBusy();
  const showDay = () =>
    run(async () => {
      const here = !isDownloading && (await locate());
      if (here) void showSheet('sheetStartStop', { info, position: here, locate, reason });
    });

  if (info?.start?.shopCode && !info.isStartAction) {
    return <StartView info={info} position={position} locate={locate} reason={reason} />;
  }
  const card = (store: StoreOfDay) => (
    <StoreCard store={store} words={exactWords} me={position} onPress={() => !loading && open(store)} />
  );
  return (
    <View style={[styles.page, { backgroundColor: backgroundContent }]}>
      {header !== 'none' && (
        <HeaderCustom
          title="Danh sách cửa hàng"
          leftFunc={() => navigation.goBack()}
          iconRight={isMap ? 'list' : 'map'}
          rightFunc={() => setMap(!isMap)}
        />
      )}
      {isMap ? (
        <MapApp slist={stores} renderStore={card} />
      ) : (
        <>
          {stores.length > 7 && (
            <View style={styles.search}>
              <StoreSearch text={search} onChange={setSearch} />
            </View>
          )}
          <GroupedList
            rows={isSignedIn ? stores : []}
            search={search}
            searchIn={['shopName', 'shopCode']}
            renderRow={card}
            empty="Chưa có danh sách cửa hàng"
            onRefresh={refresh}
            refreshTitle="Cập nhật cửa hàng..."
            footer={<View style={styles.end} />}
          />
          {info?.isShow && (
            <View style={styles.stop}>
              <DayButton label="Ngày làm việc" icon="stop" size={96} busy={isOpening} onPress={showDay} />
            </View>
          )}
        </>
      )}
    </View>
  );
}

/** While the list is in front no store is visited. */
function useStoreOfVisit(load: () => unknown) {
  const dispatch = useAppDispatch();
  const begin = useEffectEvent(() => {
    void dispatch(AppCreateAction.SetShopInfo(null));
    void load();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);
  useEvent(SHOP_RELOAD_EVENT, () => {
    begin();
    ToastSuccess('Đồng bộ cửa hàng thành công');
  });
  useEffect(() => () => void dispatch(AppCreateAction.SetReport({})), [dispatch]);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: space.m, marginTop: space.m },
  stop: { position: 'absolute', left: 0, bottom: 0 },
  end: { height: 110 },
});
