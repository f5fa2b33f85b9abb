import { ScrollView, StyleSheet } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import type { Navigation } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { SHOP_DASHBOARD_PAGE } from './pages';

async function statisticsOf(shopId: number | null | undefined) {
  const items = await dataOf<DashboardItem[]>((onData) => DashboardAPI.GetDataDashboardByShop(shopId, onData));
  return items?.filter(({ pageName }) => Object.hasOwn(SHOP_DASHBOARD_PAGE, pageName));
}

/** The statistics of the current store. */
export function ShopProfile({ navigation }: { navigation: Navigation }) {
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const { data: items, isLoading, hasFailed, reload } = useLoaded(() => statisticsOf(shopId), shopId);
  return (
    <>
      <LoadingView isLoading={isLoading && !items} title="Đang cập nhật dữ liệu" />
      <ScrollView
        refreshControl={<PullDown refreshing={isLoading && !!items} onRefresh={() => void reload()} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.end}
      >
        {!items?.length && !isLoading && <NoRows text="Chưa có thống kê" isKnown={!hasFailed} onRetry={reload} />}
        {items?.map((info, index) => {
          const Statistic = SHOP_DASHBOARD_PAGE[info.pageName];
          // biome-ignore lint/suspicious/noArrayIndexKey: a kind may come twice
          return Statistic && <Statistic key={`${info.pageName}_${index}`} info={info} navigation={navigation} />;
        })}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ end: { paddingBottom: space.xxl } });
