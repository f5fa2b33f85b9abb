import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { iconAnimation } from '@/components/animation/animations';
import { IconAnimation } from '@/components/animation/IconAnimation';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Press } from '@/core/view/Press';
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
  /** The list is part of a home. The sheet of the working day then opens only when the user asks for it. */
  inHome?: boolean;
  isShowHeader?: boolean;
  /** The home fetches the stores right now. */
  isDownloadData?: boolean;
}

/** The stores of the day once it has started; a floating button starts and ends it. */
export function ScreenShops({ navigation, inHome = false, isShowHeader = true, isDownloadData = false }: Props) {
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
        <Press aria-label="Tải lại" onPress={reload} style={styles.reload}>
          <IconAnimation isLoop={isReloading} sourceIcon={iconAnimation} />
        </Press>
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
    <Page>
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
    </Page>
  );
}

/** What the floating button says in each state of the day. */
function nextStep({ isStartAction, isEndAction }: WorkingInfo) {
  if (!isStartAction) return { titleAction: 'Bắt đầu làm việc', iconActionName: 'play' };
  if (!isEndAction) return { titleAction: 'Kết thúc làm việc', iconActionName: 'stop' };
  return { titleAction: 'Hoàn thành công việc', iconActionName: 'checkmark-done' };
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l, paddingTop: space.l },
  reload: { width: touch + space.l, height: touch, alignItems: 'center', justifyContent: 'center' },
  allow: { flex: 1 },
  inHome: { bottom: 16, right: 12 },
});
