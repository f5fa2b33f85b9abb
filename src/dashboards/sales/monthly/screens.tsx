import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { sellInTexts, sellOutTexts } from './days';
import { SalesMonth } from './SalesMonth';

/** The sales behind a figure of a dashboard: those in the current store, or in all stores if there is none. */
export function DashboardSellOutDetail({ navigation, route }: ScreenProps<{ typeDashboard?: string } | undefined>) {
  const shopId = useAppState((state) => state.shopinfo?.shopId) ?? 0;
  return (
    <SalesMonth
      navigation={navigation}
      type={route.params?.typeDashboard || TYPE_DASHBOARD.SellOut}
      shopId={shopId}
      busyText="Đang cập nhật dữ liệu"
      searchIn={['ShopName', 'ProductName', 'ContactName', 'Category', 'EmployeeName']}
      textsOf={sellOutTexts}
      hasPhotos
    />
  );
}

export const DashboardHomeSellin = ({ navigation }: ScreenProps) => (
  <SalesMonth
    navigation={navigation}
    type={TYPE_DASHBOARD.SellIn}
    shopId={0}
    busyText="Đang tải dữ liệu..."
    searchIn={['ShopName', 'ProductName', 'ContactName', 'EmployeeName']}
    textsOf={sellInTexts}
  />
);
