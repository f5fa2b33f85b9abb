import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Place, runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { getListDealer } from '@/storage/sellIn/products';
import { type StoreLine, uploadSellInByShop } from '@/storage/sellIn/sends';
import { type Sent, sendNew } from '@/storage/send/sendNew';
import { findOrders, nameOfLine } from '../orders/listed';
import { checksOf } from './checks';
import { hasSeveral, holdOrder, isEntered, type OrderSettings, storeLineOf, useHeld } from './order';

/** A line as it is sent, with the name that the user knows. */
interface Sending {
  line: StoreLine;
  name: string | null | undefined;
}

function tellSent(sent: readonly Sent<Sending>[], settings: OrderSettings) {
  // Leaves out lines that were changed after they had arrived. The user has already been told about them.
  const news = sent.filter(({ isAccepted, isFound }) => isAccepted || !isFound);
  const refused = news.filter(({ isAccepted }) => !isAccepted);
  if (!hasSeveral(settings)) {
    for (const { isAccepted, text } of news)
      isAccepted ? ToastSuccess(text, 'Đã gửi', 'top') : ToastError(text, 'Lỗi', 'top');
  } else if (refused.length) {
    const names = refused.map(({ item }) => phrase`${item.name}, `).join('');
    ToastError(`Các sản phẩm : ${names} gửi bị lỗi`, 'Thông báo', 'top');
  } else if (news.length === sent.length) ToastSuccess('Đã gửi các sản phẩm', 'Đã gửi', 'top');
}

/**
 * An order that is being entered. It is only saved on the server. `openLine` opens the line that a refusal is about.
 */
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
      const sent = await sendNew<Sending>({
        name: 'ORDERS BY STORE',
        items: order.lines.map((line) => ({ line: storeLineOf(order, line), name: line.name ?? line.categoryName })),
        id: ({ line }) => `${line.shopId} ${line.productId}`,
        nameOf: ({ line, name }) => nameOfLine({ ...line, productName: name }),
        find: async (went) => {
          const lines = went.map(({ line, name }) => ({ ...line, productName: name }));
          const days = lines.map(({ workDate }) => String(workDate)).sort();
          const stores = new Set(lines.map(({ shopId }) => shopId ?? 0));
          const [ShopId = 0] = stores.size === 1 ? stores : [];
          return findOrders(lines, { ShopId, FromDate: days[0] ?? '', ToDate: days.at(-1) ?? '' });
        },
        send: (left) => Promise.all(left.map(({ line }) => uploadSellInByShop(line))),
      });
      if (!sent) return;
      tellSent(sent, settings);
      const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item.line.productId);
      const lines = order.lines.filter(({ id = null }) => !taken.includes(id));
      held.edit(lines.length ? { lines } : { lines, notes: '' });
    });
  return { held, order, isFilled, send, busy, fault };
}
