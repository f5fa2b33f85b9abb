import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { TargetTable } from './TargetTable';

const sales = ['Chỉ tiêu', 'Đã đạt'] as const;

/** What the numbers of each kind of statistic are; other kinds do not show. */
const kinds: Record<string, readonly [target: string, actual: string]> = {
  SELLOUT: sales,
  SELLOUT_BYMONTH: sales,
  SELLIN: sales,
  SELLIN_BYMONTH: sales,
  OOS: ['Tổng', 'SL'],
};

async function statisticsOf(shopId: number | null | undefined) {
  const items = await dataOf<DashboardItem[]>((onData) => DashboardAPI.GetDataDashboardByShop(shopId, onData));
  return items?.filter(({ pageName }) => Object.hasOwn(kinds, pageName));
}

/** The statistics of the current store. */
export function ShopProfile() {
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const { data: items, isLoading, hasFailed, reload } = useLoaded(() => statisticsOf(shopId), shopId);
  if (!items?.length && !isLoading) return <NoRows text="Chưa có thống kê" isKnown={!hasFailed} onRetry={reload} />;
  return (
    <>
      <LoadingView isLoading={isLoading && !items} title="Đang cập nhật dữ liệu" />
      {items && (
        <GroupedList
          rows={items}
          refreshing={isLoading}
          onRefresh={() => void reload()}
          renderRow={(item) => <TargetTable item={item} columns={kinds[item.pageName] ?? sales} />}
          footer={<View style={styles.end} />}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ end: { height: space.xxl } });
