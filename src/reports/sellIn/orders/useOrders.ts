import { phrase } from '@/core/format/text';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import type { ListRow } from '@/storage/queries/masterLists';
import { getConfirmSellInList, SellInAPI, type SellInOrder } from '@/storage/sellIn/orders';

interface Plan {
  load: () => Promise<SellInOrder[] | undefined>;
  /** A new value loads the orders again. */
  key?: unknown;
  /** Called after a decision or deletion was accepted or got no answer. */
  onChanged?: () => void;
}

/** Orders at the server, and what the user may do with them. */
export function useOrders({ load, key, onChanged }: Plan) {
  const { data, hasFailed, isLoading, reload } = useLoaded(async () => {
    const orders = await load();
    return orders && { orders, actions: await getConfirmSellInList() };
  }, key);
  const [busy, run] = useBusy();

  /** Tells the user the outcome of a change. Unless it was refused, loads the orders again. */
  const change = async (sent: Promise<Answer>) => {
    const { isAccepted, isLost, text } = await sent;
    (isAccepted ? ToastSuccess : ToastError)(text);
    if (!isAccepted && !isLost) return;
    onChanged?.();
    await reload();
  };
  const decide = async (order: SellInOrder, { name, numberValue }: ListRow) => {
    const question = phrase`Xác nhận ${name} đơn hàng này không ?`;
    if (!(await confirm(name ?? '', question, 'Đồng ý', 'Huỷ'))) return;
    await change(SellInAPI.UpdateOrder({ ...order, confirmed: numberValue }));
  };
  const remove = async (orderIds: readonly number[]) => {
    const question = 'Bạn có chắc chắn muốn xóa các đơn hàng đã chọn không?';
    if (await confirm('Chú ý', question, 'Đồng ý', 'Huỷ')) await change(SellInAPI.DeleleList(orderIds));
  };
  return {
    /** Also undefined if the last load failed, because the old orders may be out of date. */
    data: hasFailed ? undefined : data,
    isLoading,
    reload,
    busy,
    decide: (order: SellInOrder, action: ListRow) => void run(() => decide(order, action)),
    remove: (orderIds: readonly number[]) => void run(() => remove(orderIds)),
  };
}
