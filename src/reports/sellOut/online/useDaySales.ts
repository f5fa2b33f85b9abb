import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { type OnlineSellOutRow, SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { deletionOf } from './deletion';

/** The sales of the visit's store that the server has, by day (YYYY-MM-DD). */
export function useDaySales() {
  const { shopId, workDate } = useAppState((state) => state.workinfo);
  const sales = usePeriodData<string, OnlineSellOutRow[]>({
    load: async (day) => {
      const reply = await SelloutAPI.GetbyShop(Number(shopId), day);
      if (statusOf(reply) !== 200) throw new Error(textOf(reply));
      return listIn<OnlineSellOutRow>(reply.data) ?? [];
    },
    initialPeriod: dayjs(workDate ? String(workDate) : undefined).format('YYYY-MM-DD'),
    onError: ToastError,
  });
  const [, run] = useBusy();
  const remove = async (sale: OnlineSellOutRow) => {
    if (!(await confirm('Xác nhận', 'Bạn có chắc chắn muốn xoá số bán này?', 'Đồng ý', 'Huỷ'))) return;
    const { isAccepted, isLost, text } = await SelloutAPI.PostSellOut(deletionOf(sale, shopId));
    if (isAccepted || isLost) await sales.reload();
    if (!isAccepted) return ToastError(text);
    ToastSuccess('Xoá dữ liệu bán hàng thành công!!');
  };
  return { sales, remove: (sale: OnlineSellOutRow) => run(() => remove(sale)) };
}
