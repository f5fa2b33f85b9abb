import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { emit } from '@/core/events/events';
import { listIn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { type ChangeType, type POPOrder, type POPOrderStep, updatePOP } from '@/storage/materials/materials';
import { actionsOf, deliveryChecks, entryFault, fieldsOf, isDelivered, stageOf } from './delivery';
import { type Line, linesIn } from './line';
import { OrderLine } from './OrderLine';
import { OrderPage } from './OrderPage';

/** An order, which is changed or cancelled until the warehouse sends it, and then received. */
export function OrderPOPDetail({ navigation, route }: ScreenProps<{ dataOrderDetail: POPOrder }>) {
  const order = route.params.dataOrderDetail;
  const status = String(order.status);
  const colors = useColors();
  const [saved, setSaved] = useState(() => linesIn(order.content));
  const [lines, setLines] = useState(saved);
  const close = useLeaving({ navigation, hasEntries: lines !== saved });
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();

  const enter = (index: number, name: keyof Line, count: number | null) => {
    const line = { ...lines[index], [name]: count };
    const text = entryFault(line, name);
    if (text) ToastError(text, 'Thông báo', 'top');
    else setLines((now) => now.with(index, { ...now[index], [name]: count }));
  };
  const remove = ({ POPId }: Line) => setLines((now) => now.filter((line) => line.POPId !== POPId));

  const send = (change: ChangeType) =>
    run(() =>
      confirmAndSend({
        mayGo: () => runChecks(isDelivered(status) ? deliveryChecks : [], lines, { showPlace }),
        send: async () => {
          const { isAccepted, isLost } = await updatePOP(change, { ...order, content: JSON.stringify(lines) });
          // Without an answer the server may have it.
          if (isAccepted || isLost) emit('RELOAD_VIEW');
          if (!isAccepted) return;
          if (change === 'UPDATEORDER') setSaved(lines);
          else close();
        },
      }),
    );
  const actions = actionsOf[status];
  return (
    <OrderPage
      title={order.orderNo}
      iconLeft="times"
      onLeave={navigation.goBack}
      tabs={['Trạng thái', lines.length ? `Đơn hàng (${lines.length})` : 'Đơn hàng']}
      stages={(listIn<POPOrderStep>(order.step) ?? []).map((step) => stageOf(step, colors))}
      lines={lines}
      fault={fault}
      renderLine={(line, index) => (
        <GmailStyleSwipeableRow
          key={line.POPId}
          deleteItem={() => remove(line)}
          enableRight={status !== 'SEND' || busy}
        >
          <OrderLine
            line={line}
            count={line.Quantity}
            fields={fieldsOf(status)}
            onChange={(name, count) => enter(index, name, count)}
            busy={busy}
          />
        </GmailStyleSwipeableRow>
      )}
    >
      {actions?.map(({ title, change, kind }) => (
        <Button
          key={change}
          title={title}
          kind={kind}
          disabled={busy}
          onPress={() => send(change)}
          style={{ flex: 1 }}
        />
      ))}
    </OrderPage>
  );
}
