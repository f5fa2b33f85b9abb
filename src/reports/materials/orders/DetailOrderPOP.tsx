import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { Button } from '@/components/view/Button';
import { agrees, runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import type { POPOrder, POPOrderStep } from '@/storage/materials/materials';
import { updateOrderPOP, uploadConfirmPOP } from '@/storage/materials/warehouse';
import { getPhotosPOP } from '@/storage/photos/photoReads';
import { DetailOrderItem } from './DetailOrderItem';
import { hasLines, numberOf, receiptChecks, stageOf, stateOf } from './followed';
import { linesIn } from './line';
import { OrderPage } from './OrderPage';

interface Params extends POPOrder {
  /** Called after a send, to load the list again. */
  callBack?: () => unknown;
}

const agreesToCancel = agrees('Xác nhận', 'Bạn muốn huỷ đơn hàng này?', 'Đồng ý');

/**
 * An order of the older material manager. It can be changed or cancelled while it waits, and its receipt is confirmed
 * when it comes.
 */
export function DetailOrderPOP({ navigation, route: { params: order } }: ScreenProps<Params>) {
  const colors = useColors();
  const state = stateOf(order);
  const orderNo = numberOf(order);
  const [first] = useState(() => linesIn(order.content));
  const [lines, setLines] = useState(first);
  const close = useLeaving({ navigation, hasEntries: lines !== first });
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();

  /**
   * Loads the list again after every send, but closes the page only after an acceptance, so that refused entries stay.
   */
  const settle = async (sent: Promise<boolean>) => {
    const isAccepted = await sent;
    order.callBack?.();
    if (isAccepted) close();
  };
  const receive = () =>
    run(async () => {
      const photos = await getPhotosPOP(today(), orderNo);
      if (await runChecks(receiptChecks, { orderNo, lines, photos }, { showPlace }))
        await settle(uploadConfirmPOP(orderNo, lines, photos));
    });
  const change = () =>
    run(async () => {
      if (await runChecks(hasLines, { lines })) await settle(updateOrderPOP(orderNo, lines));
    });
  const cancel = () =>
    run(async () => {
      if (await runChecks([agreesToCancel], undefined)) await settle(updateOrderPOP(orderNo, []));
    });
  return (
    <OrderPage
      title="Chi tiết đơn hàng"
      onLeave={navigation.goBack}
      tabs={['Trạng thái đơn hàng', 'Chi tiết đơn hàng']}
      stages={(listIn<POPOrderStep>(order.step) ?? []).map((step) => stageOf(step, colors))}
      lines={lines}
      fault={fault}
      renderLine={(line, index) => (
        <DetailOrderItem
          key={line.POPId}
          item={line}
          state={state}
          busy={busy}
          onChange={(change) => setLines((now) => now.with(index, { ...now[index], ...change }))}
        />
      )}
    >
      {state === 'coming' && (
        <>
          <Button
            icon="camera"
            title="Hư hỏng"
            kind="quiet"
            disabled={busy}
            onPress={() => navigation.navigate('damageNote', { orderNo })}
            style={{ flex: 1 }}
          />
          <Button icon="save" title="Xác nhận" busy={busy} onPress={receive} style={{ flex: 1 }} />
        </>
      )}
      {state === 'waiting' && (
        <>
          <Button title="Cập nhật đơn hàng" disabled={busy} onPress={change} style={{ flex: 1 }} />
          <Button title="Huỷ đơn hàng" kind="danger" disabled={busy} onPress={cancel} style={{ flex: 1 }} />
        </>
      )}
    </OrderPage>
  );
}
