import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { iconAnimation } from '@/components/animation/animations';
import { IconAnimation } from '@/components/animation/IconAnimation';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { useEvent } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { space, touch } from '@/Themes/tokens';
import { MapApp } from '../map/MapApp';
import '../workingDay/ScreenWorkingStatus';
import type { DayNotes } from '../workingDay/sheetChecks';
import { shortWords } from './cardWords';
import { StoreCard } from './StoreCard';
import { StoreSearch } from './StoreSearch';
import { useAllowedPosition } from './useAllowedPosition';
import { SHOP_RELOAD_EVENT, useDay } from './useDay';
import { useOpenStore } from './useOpenStore';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** In a home the sheet of the working day opens only when it is asked for. */
  inHome?: boolean;
  isShowHeader?: boolean;
  /** The home fetches the stores right now. */
  isDownloadData?: boolean;
}

const noStores: StoreOfDay[] = [];

/** The stores of the day once it has started; a floating button starts and ends it. */
export function ScreenShops({ navigation, inHome = false, isShowHeader = true, isDownloadData = false }: Props) {
  const { backgroundContent } = useColors();
  const { height } = useWindowDimensions();
  const { position, locate, isAllowed, isAsking, ask } = useAllowedPosition();
  const { info, stores = noStores, load } = useDay();
  const [search, setSearch] = useState('');
  const [isMap, setMap] = useState(false);
  const open = useOpenStore(navigation);

  const notes = useRef<DayNotes>({});
  const isSheetOpen = useRef(false);
  const showDay = async (day: WorkingInfo) => {
    if (isSheetOpen.current) return;
    isSheetOpen.current = true;
    const isOver = day.isStartAction && day.isEndAction;
    const sheet = { info: day, position, locate, notes };
    await showSheet('workingstatus', sheet, { full: !isOver, locked: !isOver });
    isSheetOpen.current = false;
  };
  const [isReloading, setReloading] = useState(false);
  const reload = async () => {
    setReloading(true);
    const day = await load();
    setReloading(false);
    notes.current = { note: day.note };
    if (!inHome && !day.isStartAction && navigation.isFocused()) void showDay(day);
  };
  useEvent('RELOAD_WORKING_STATUS', reload);
  useEvent(SHOP_RELOAD_EVENT, reload);
  const start = useEffectEvent(() => {
    void ask();
    void reload();
  });
  useEffect(() => {
    if (!isDownloadData) start();
  }, [isDownloadData]);

  if (isDownloadData) return <EmptyState icon="store" text="Đang cập nhật dữ liệu cửa hàng ..." />;
  const shown = info?.isStartAction ? stores : noStores;
  const card = (store: StoreOfDay) => (
    <StoreCard store={store} words={shortWords} me={position} onPress={() => open(store)} />
  );
  return (
    <View style={[styles.page, { backgroundColor: backgroundContent }]}>
      {isShowHeader && (
        <HeaderCustom
          title="Danh sách cửa hàng"
          leftFunc={() => navigation.goBack()}
          iconRight={isMap ? 'list' : 'map'}
          rightType="ionicon"
          rightFunc={() => setMap(!isMap)}
        />
      )}
      {!isAllowed && (
        <Button title={'Cấp quyền truy cập "Vị trí của thiết bị"'} kind="plain" onPress={ask} style={styles.allow} />
      )}
      {isAllowed && isMap && <MapApp slist={shown} renderStore={card} />}
      {isAllowed && !isMap && (
        <>
          <View style={styles.top}>
            <View style={{ flex: 1 }}>
              <StoreSearch text={search} onChange={setSearch} />
            </View>
            <Pressable role="button" aria-label="Tải lại" onPress={reload} style={styles.reload}>
              <IconAnimation isLoop={isReloading} sourceIcon={iconAnimation} />
            </Pressable>
          </View>
          {isAsking && <ActivityIndicator />}
          <GroupedList
            rows={shown}
            search={search}
            searchIn={['shopName', 'shopCode', 'address']}
            renderRow={card}
            empty={info?.isStartAction === false ? 'Bắt đầu làm việc để thấy cửa hàng hôm nay' : 'Chưa có cửa hàng'}
            footer={<View style={{ height: height / 8 }} />}
          />
          {info?.isShow && (
            <FloatActionButton
              typeAction={TypeFAB.pressItem}
              {...stepOf(info)}
              onAction={() => showDay(info)}
              containerStyle={!isShowHeader && styles.inHome}
            />
          )}
        </>
      )}
    </View>
  );
}

/** What the floating button says in each state of the day. */
function stepOf({ isStartAction, isEndAction }: WorkingInfo) {
  if (!isStartAction) return { titleAction: 'Bắt đầu làm việc', iconActionName: 'play' };
  if (!isEndAction) return { titleAction: 'Kết thúc làm việc', iconActionName: 'stop' };
  return { titleAction: 'Hoàn thành công việc', iconActionName: 'checkmark-done' };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.m, paddingTop: space.m },
  reload: { width: touch + space.m, height: touch, alignItems: 'center', justifyContent: 'center' },
  allow: { flex: 1 },
  inHome: { bottom: 16, right: 12 },
});
