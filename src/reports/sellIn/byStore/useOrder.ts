import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { getListDealer } from '@/storage/sellIn/products';
import { uploadSellInByShop } from '@/storage/sellIn/sends';
import { checksOf } from './checks';
import { hasSeveral, type Line, newOrder, type Order, type OrderSettings, storeLineOf } from './order';

type Sent = { line: Line } & Awaited<ReturnType<typeof uploadSellInByShop>>;

function tellSent(sent: readonly Sent[], settings: OrderSettings) {
  const refused = sent.filter(({ accepted }) => !accepted);
  if (!hasSeveral(settings)) {
    for (const { accepted, text } of sent)
      accepted ? ToastSuccess(text, 'Đã gửi', 'top') : ToastError(text, 'Lỗi', 'top');
  } else if (refused.length) {
    const names = refused.map(({ line }) => `${line.name}, `).join('');
    ToastError(`Các sản phẩm : ${names} gửi bị lỗi`, 'Thông báo', 'top');
  } else ToastSuccess('Đã gửi các sản phẩm', 'Đã gửi', 'top');
}

interface Picker {
  /** What it has made of the order. */
  picked?: Partial<Order>;
  /** Leads to a line that is refused. */
  openLine: (place: Place) => void;
}

/** An order while it is entered. Only the server keeps it. */
export function useOrder(settings: OrderSettings, { picked, openLine }: Picker) {
  const [entered, setOrder] = useState(newOrder);
  const { data: dealers = [] } = useLoaded(getListDealer);
  const [fault, showFault] = useFault();
  const [busy, run] = useBusy();
  useUnsaved(!!entered.notes || entered.lines.length > 0);
  // With one distributor there is nothing to choose.
  const order: Order = dealers.length === 1 ? { ...entered, dealer: dealers[0] } : entered;
  const edit = (part: Partial<Order>) => setOrder((known) => ({ ...known, ...part }));
  useEffect(() => setOrder((known) => ({ ...known, ...picked })), [picked]);

  const showPlace = (place: Place) => (place.row ? openLine(place) : showFault(place));
  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checksOf(settings), { ...order, rows: order.lines }, { showPlace }))) return;
      const sent = await Promise.all(
        order.lines.map(async (line) => ({ line, ...(await uploadSellInByShop(storeLineOf(order, line))) })),
      );
      tellSent(sent, settings);
      const lines = sent.filter(({ accepted }) => !accepted).map(({ line }) => line);
      edit(lines.length ? { lines } : { lines, notes: '' });
    });
  return { order, edit, send, busy, fault };
}
