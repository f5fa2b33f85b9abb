import { useState } from 'react';
import { Keyboard } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { emit } from '@/core/events/events';
import { isValid } from '@/core/format/numbers';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { POPTotalWarehouse, UploadPOPOrder } from '@/storage/materials/materials';
import { sendNewForm } from '@/storage/send/sendNew';
import { type PopParams, titleOf } from '../manager/popParams';
import { askedIn, nameOfAsked } from '../orders/line';
import { GroupedStock } from '../stock/GroupedStock';
import { MaterialRow } from '../stock/MaterialRow';
import { groupsIn, useStock } from '../stock/useStock';
import { OrderView } from './OrderView';
import { isOrdered, newOrder, type OrderItem, orderChecks } from './order';
import { useBasket } from './useBasket';

const totalWarehouse = 1;
const tellEmpty = () => ToastError('Chưa có đơn hàng nào!', 'Thông báo', 'top');

/** Orders advertising material from the warehouse. */
export function POPOrderItem({ navigation, route }: ScreenProps<PopParams>) {
  const { employeeId, address = '' } = useAppState((state) => state.userinfo);
  const stock = useStock<OrderItem>({
    load: async () => groupsIn(await POPTotalWarehouse(totalWarehouse)),
    name: 'POPName',
    isEntered: isOrdered,
  });
  const basket = useBasket(stock);
  useLeaving({ navigation, hasEntries: basket.entries.length > 0 });
  const [delivery, setDelivery] = useState({ address: address ?? '', note: '' });
  const [isOpen, setOpen] = useState(false);
  const [busy, run] = useBusy();

  const open = () => {
    Keyboard.dismiss();
    if (basket.entries.length) setOpen(true);
    else tellEmpty();
  };
  const send = () =>
    run(async () => {
      const lines = basket.entries.filter(isOrdered);
      if (!lines.length) {
        basket.tidy();
        setOpen(false);
        return tellEmpty();
      }
      await confirmAndSend({
        mayGo: () => runChecks(orderChecks, delivery),
        send: async () => {
          const answer = await sendNewForm({
            name: 'MATERIAL',
            item: { lines: askedIn(lines), delivery },
            nameOf: (order) => nameOfAsked(order.lines),
            send: () => UploadPOPOrder(newOrder(lines, delivery, employeeId)),
          });
          if (!answer?.isAccepted) return;
          setOpen(false);
          basket.clear();
          emit('RELOAD_POPMENU');
          await stock.reload();
        },
      });
    });
  return (
    <Page>
      <HeaderCustom
        title={titleOf(route.params)}
        leftFunc={navigation.goBack}
        iconMiddle="poll-h"
        middleFunc={() => !stock.isLoading && stock.toggleEntered()}
        iconRight="shopping-cart"
        rightFunc={open}
      />
      <GroupedStock
        stock={stock}
        renderRow={(item, index) => (
          <MaterialRow image={item.Image} title={phrase`${index + 1}. ${item.POPName}`}>
            {!!item.Quantity && <AppText>{`Tồn kho tổng : ${item.Quantity}`}</AppText>}
            {isValid(item.QuantityMyHouse) && <AppText>{`Tồn kho cá nhân : ${item.QuantityMyHouse}`}</AppText>}
            <NumPad_V2
              key={item.POPId}
              item={item}
              value={item.UserInput}
              index={index}
              totalRow={stock.rows.length}
              placeholderText="SL"
              handerNumberChange={basket.enter}
              // Entries made while the stock loads again would be lost.
              upload={stock.isLoading}
            />
          </MaterialRow>
        )}
      />
      <OrderView
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        entries={basket.entries}
        onChange={basket.change}
        onRemove={basket.remove}
        delivery={delivery}
        onDelivery={(change) => setDelivery((now) => ({ ...now, ...change(now) }))}
        busy={busy}
        onSend={send}
      />
    </Page>
  );
}
