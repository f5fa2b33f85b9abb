import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getFollowedOrders } from '@/storage/materials/warehouse';
import { FollowedOrder } from './FollowedOrder';
import { colorOf, tabsOf } from './followed';
import { OrderTabs } from './OrderTabs';

/** The user's orders, as the older material manager lists them. */
export function FollowPOP({ navigation, route }: ScreenProps<{ menuName?: string } | undefined>) {
  const colors = useColors();
  const { data: orders, isLoading, reload } = useLoaded(getFollowedOrders);
  const refresh = () => void reload();
  return (
    <Page>
      <HeaderCustom title={route.params?.menuName} leftFunc={navigation.goBack} />
      <OrderTabs
        tabs={orders && tabsOf(orders)}
        isLoading={isLoading}
        onRefresh={refresh}
        refreshTitle="Đang tải dữ liệu..."
        renderOrder={(order) => (
          <FollowedOrder
            title={order.orderNo}
            lines={[order.createdDate, order.orderStatus, `Địa chỉ giao hàng: ${order.address ?? ''}`]}
            color={colorOf(order, colors)}
            onPress={() => navigation.navigate('detailOrderPOP', { ...order, callBack: refresh })}
          />
        )}
      />
    </Page>
  );
}
