import { today } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import { uuid } from '@/platform/uuid';
import { useDraftEntry } from '@/storage/drafts/useDraftEntry';
import { deletePromotion, type Promotion } from '@/storage/prices/promotions';
import { PromotionGetList } from '@/storage/queries/marketRows';
import type { ReportVisit } from '@/storage/send/sendReport';

/** The promotions of a visit, and the one that is being entered. */
export function usePromotions(visit: ReportVisit) {
  const { data: rows, reload } = useLoaded(() => PromotionGetList(visit));
  const { entry, open, note, close } = useDraftEntry<Promotion>(`${visit.shopId}PROMOTION${visit.workDate}`);
  return {
    rows,
    reload,
    entry,
    note,
    add() {
      if (visit.workDate !== today()) return ToastError('Bạn đang báo cáo dữ liệu ngày cũ!');
      const first = { guiId: uuid(), fromDate: today(), toDate: today() };
      open(first);
      note(first);
    },
    edit: (row: Promotion) => open(row),
    close: () => {
      close();
      return reload();
    },
    remove: async (row: Promotion) => {
      await deletePromotion(row);
      await reload();
    },
  };
}
