import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { iconAnimation } from '@/components/animation/animations';
import { IconAnimation } from '@/components/animation/IconAnimation';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { space, touch } from '@/Themes/tokens';
import { MapApp } from '../map/MapApp';
import { shortWords } from './cardWords';
import { ListHeader } from './ListHeader';
import { StoreCard } from './StoreCard';
import { useOpenStore } from './useOpenStore';
import { useScreenShops } from './useScreenShops';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** In a home the sheet of the working day opens only when it is asked for. */
  inHome?: boolean;
  isShowHeader?: boolean;
  /** The home fetches the stores right now. */
  isDownloadData?: boolean;
}

/** The stores of the day once it has started; a floating button starts and ends it. */
export function ScreenShops({ navigation, inHome = false, isShowHeader = true, isDownloadData = false }: Props) {
  const { backgroundContent } = useColors();
  const { height } = useWindowDimensions();
  const { info, stores, position, permission, isReloading, reload, showDay } = useScreenShops({
    asksForDay: () => !inHome && navigation.isFocused(),
    waits: isDownloadData,
  });
  const [search, setSearch] = useState('');
  const [isMap, setMap] = useState(false);
  const open = useOpenStore(navigation);

  if (isDownloadData) return <EmptyState icon="store" text="Đang cập nhật dữ liệu cửa hàng ..." />;
  const card = (store: StoreOfDay) => (
    <StoreCard store={store} words={shortWords} me={position} onPress={() => open(store)} />
  );
  const list = (
    <>
      <View style={styles.top}>
        <View style={{ flex: 1 }}>
          <SearchField placeholder="Tìm kiếm cửa hàng" value={search} onChange={setSearch} />
        </View>
        <Pressable
          role="button"
          aria-label="Tải lại"
          onPress={reload}
          style={({ pressed }) => [styles.reload, pressed && { opacity: 0.6 }]}
        >
          <IconAnimation isLoop={isReloading} sourceIcon={iconAnimation} />
        </Pressable>
      </View>
      {permission.isAsking && <ActivityIndicator />}
      {info && (
        <GroupedList
          rows={stores}
          search={search}
          searchIn={['shopName', 'shopCode', 'address']}
          renderRow={card}
          empty={info.isStartAction ? 'Chưa có danh sách cửa hàng' : 'Bắt đầu làm việc để thấy cửa hàng hôm nay'}
          footer={<View style={{ height: height / 8 }} />}
        />
      )}
      {info?.isShow && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          {...nextStep(info)}
          onAction={() => showDay(info)}
          containerStyle={!isShowHeader && styles.inHome}
        />
      )}
    </>
  );
  return (
    <View style={[styles.page, { backgroundColor: backgroundContent }]}>
      {isShowHeader && <ListHeader navigation={navigation} isMap={isMap} onMap={setMap} />}
      {!permission.isAllowed && (
        <Button
          title={'Cấp quyền truy cập "Vị trí của thiết bị"'}
          kind="plain"
          onPress={permission.ask}
          style={styles.allow}
        />
      )}
      {permission.isAllowed && (isMap ? <MapApp slist={stores} renderStore={card} /> : list)}
    </View>
  );
}

/** What the floating button says in each state of the day. */
function nextStep({ isStartAction, isEndAction }: WorkingInfo) {
  if (!isStartAction) return { titleAction: 'Bắt đầu làm việc', iconActionName: 'play' };
  if (!isEndAction) return { titleAction: 'Kết thúc làm việc', iconActionName: 'stop' };
  return { titleAction: 'Hoàn thành công việc', iconActionName: 'checkmark-done' };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l, paddingTop: space.l },
  reload: { width: touch + space.l, height: touch, alignItems: 'center', justifyContent: 'center' },
  allow: { flex: 1 },
  inHome: { bottom: 16, right: 12 },
});
