import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { getSellInByServer } from '@/storage/sellIn/orders';
import { getListDealer } from '@/storage/sellIn/products';
import { uploadSellInByShop } from '@/storage/sellIn/sends';
import { stillToSend } from '../../kit/rules/arrived';
import { isListed } from '../orders/listed';
import { checksOf } from './checks';
import {
  hasSeveral,
  holdOrder,
  isEntered,
  type Line,
  type Order,
  type OrderSettings,
  storeLineOf,
  useHeld,
} from './order';

type Sent = { line: Line } & Awaited<ReturnType<typeof uploadSellInByShop>>;

function tellSent(sent: readonly Sent[], settings: OrderSettings) {
  const refused = sent.filter(({ accepted }) => !accepted);
  if (!hasSeveral(settings) && sent.length) {
    for (const { accepted, text } of sent)
      accepted ? ToastSuccess(text, 'Đã gửi', 'top') : ToastError(text, 'Lỗi', 'top');
  } else if (refused.length) {
    const names = refused.map(({ line }) => phrase`${line.name}, `).join('');
    ToastError(`Các sản phẩm : ${names} gửi bị lỗi`, 'Thông báo', 'top');
  } else ToastSuccess('Đã gửi các sản phẩm', 'Đã gửi', 'top');
}

async function withoutArrived({ store, day, orderNo, lines }: Order) {
  const date = day.replaceAll('-', '');
  return stillToSend({
    items: lines,
    listed: await getSellInByServer({ ShopId: store?.id ?? 0, FromDate: date, ToDate: date }),
    isSame: (listed, { name = null, categoryName = null, quantityValue = null }) =>
      isListed(listed, { orderNo, categoryName, productName: name, quantityValue }),
    nameOf: ({ name }) => name,
  });
}

/** An order while it is entered. Only the server keeps it. `openLine` leads to a line that is refused. */
export function useOrder(settings: OrderSettings, openLine: (place: Place) => void) {
  const [held] = useState(holdOrder);
  const typed = useHeld(held);
  const order = hasSeveral(settings) ? { ...typed, lines: typed.lines.filter(isEntered) } : typed;
  useLoaded(async () => {
    const [dealer, ...others] = await getListDealer();
    if (dealer && !others.length) held.fix(dealer);
  });
  const [fault, showFault] = useFault();
  const [busy, run] = useBusy();
  const isFilled = !!typed.notes || typed.lines.length > 0;
  useUnsaved(isFilled);

  const showPlace = (place: Place) => (place.row ? openLine(place) : showFault(place));
  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checksOf(settings), { ...order, rows: order.lines }, { showPlace }))) return;
      const unanswered = `${order.store?.id}ORDER${order.day} ${order.orderNo}`;
      const toSend = (await readDraft(unanswered)) ? await withoutArrived(order) : order.lines;
      // The application may end before the answers come.
      if (!toSend || !(await writeDraft(unanswered, {}))) return;
      const sent = await Promise.all(
        toSend.map(async (line) => ({ line, ...(await uploadSellInByShop(storeLineOf(order, line))) })),
      );
      if (!sent.some(({ isLost }) => isLost)) await removeDraft(unanswered);
      tellSent(sent, settings);
      const lines = sent.filter(({ accepted }) => !accepted).map(({ line }) => line);
      held.edit(lines.length ? { lines } : { lines, notes: '' });
    });
  return { held, order, isFilled, send, busy, fault };
}
