import { useEffect } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { emit } from '@/core/events/events';
import { useEvent } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { POPFollowOrder, type POPOrder, updatePOP } from '@/storage/materials/materials';
import { type PopParams, titleOf } from '../manager/popParams';
import { FollowedOrder } from './FollowedOrder';
import { OrderTabs } from './OrderTabs';

/** The user's orders by their status; one that is not on its way yet can be cancelled. */
export function FollowOrderList({ navigation, route }: ScreenProps<PopParams>) {
  const { data, isLoading, reload } = useLoaded(POPFollowOrder);
  const refresh = () => void reload();
  useEvent('RELOAD_VIEW', refresh);
  // The menu shows the number of orders, which may have changed.
  useEffect(() => () => emit('RELOAD_POPMENU'), []);

  const [busy, run] = useBusy();
  const cancel = (order: POPOrder) =>
    run(() =>
      confirmAndSend({
        question: ['Chú ý', `Bạn có chắc chắn muốn huỷ ${order.orderNo} không?`],
        send: async () => {
          const { isAccepted, isLost } = await updatePOP('REJECT', order);
          if (isAccepted || isLost) await reload();
        },
      }),
    );
  return (
    <Page>
      <HeaderCustom title={titleOf(route.params)} leftFunc={navigation.goBack} />
      <OrderTabs
        tabs={data?.tabs.map(({ code, statusName }) => {
          const orders = data.orders.filter(({ status }) => String(status) === String(code));
          return { key: String(code), title: statusName, count: orders.length, orders };
        })}
        isLoading={isLoading || busy}
        onRefresh={refresh}
        refreshTitle="Đang cập nhật dữ liệu"
        renderOrder={(order) => (
          <FollowedOrder
            title={order.orderNo}
            lines={[order.orderStatus, order.billCode, order.address, order.createOrder, order.createdDate]}
            onPress={() => navigation.navigate('orderfollowdetail', { dataOrderDetail: order })}
            onDelete={order.status === 'SEND' && !busy ? () => cancel(order) : undefined}
          />
        )}
      />
    </Page>
  );
}
