/*
 * Connects the promotions of one visit to the shared record handling: how they are loaded,
 * checked, saved and removed. A new promotion starts as a draft with a fresh id and today's dates,
 * and is stored only when `keep` runs. The draft then becomes an insert or an update, depending on
 * whether it has an `Id` already.
 */
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { uuid } from '@/platform/uuid';
import {
  deletePromotion,
  InsertItemsPromotion,
  type Promotion,
  updateItemsPromotion,
} from '@/storage/prices/promotions';
import { PromotionGetList } from '@/storage/queries/marketRows';
import type { ReportVisit } from '@/storage/send/sendReport';
import { useRecords } from '../../kit/records/useRecords';
import { entryChecks, type PromotionSettings } from './entryRules';

function keep(entry: Partial<Promotion>, { workId }: ReportVisit): Promise<boolean> {
  const { categoryId, categoryName, competitorId, competitorName, titlePromotion, content, fromDate, toDate } = entry;
  // Fills each gap, so storage gets null for a missing id, name or day and '' for a missing text.
  // An id of 0 is kept, as `??` replaces only null and undefined.
  const said = {
    categoryId: categoryId ?? null,
    categoryName: categoryName ?? null,
    competitorId: competitorId ?? null,
    competitorName: competitorName ?? null,
    titlePromotion: titlePromotion ?? '',
    content: content ?? '',
    fromDate: fromDate ?? null,
    toDate: toDate ?? null,
  };
  // An existing row keeps its own `workId`; a new one takes that of the visit and starts unsent,
  // with `upload` 0.
  return entry.Id
    ? updateItemsPromotion({ Id: entry.Id, workId: entry.workId ?? null, ...said })
    : InsertItemsPromotion({ workId: workId ?? null, promotionId: 0, guiId: entry.guiId ?? null, upload: 0, ...said });
}

/** The promotions of a visit. */
export function usePromotions(visit: ReportVisit, settings: PromotionSettings) {
  // `remove` is taken out because the hook returns its own version, which deletes a single
  // promotion.
  const { remove, ...records } = useRecords<Promotion, Partial<Promotion>, { settings: PromotionSettings }>({
    visit,
    code: 'PROMOTION',
    load: () => PromotionGetList(visit),
    id: 'Id',
    isSent: ({ upload }) => upload === 1,
    checks: entryChecks,
    facts: { settings },
    // The toast appears only after storage confirms; the result is passed on either way.
    keep: async (entry) => {
      const isKept = await keep(entry, visit);
      if (isKept) ToastSuccess('Lưu thành công!');
      return isKept;
    },
  });
  return {
    ...records,
    add() {
      // Promotions can be added only on the day of the visit; on another day no draft is opened.
      if (visit.workDate !== today()) return ToastError('Bạn đang báo cáo dữ liệu ngày cũ!');
      // Starting and ending today, the draft already has its days in order.
      records.open({ guiId: uuid(), fromDate: today(), toDate: today() });
    },
    remove: (row: Promotion) => void remove([row], () => deletePromotion(row)),
  };
}
