import { useAppState } from '@/core/state/store';
import { insertPriceISZeph, insertTotalTrackingZeph } from '@/storage/tracking/entries';
import { getListDataTracking, type ItemOfVisit, type Visit } from '@/storage/tracking/items';
import type { Ids } from '@/storage/visitRows/ids';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';

type Save = (visit: Visit, row: ItemOfVisit, values: Partial<ItemOfVisit>) => Promise<unknown>;

const saveEntry: Save = (visit, row, { price, display, textValue }) =>
  price === undefined
    ? insertTotalTrackingZeph(visit, row, textValue ?? display ?? null)
    : insertPriceISZeph(visit, row, price);

interface Options {
  /** Each item takes a count and nothing else, whatever the server says of it. */
  isCounted?: boolean;
  save?: Save;
}

/** The items of some trackings with the visit's entries. Every change is saved at once. */
export function useTrackingItems(report: VisitReport, trackings: Ids, { isCounted, save = saveEntry }: Options = {}) {
  const visit = useAppState((state) => state.workinfo);
  return useReportRows({
    report,
    load: async () => {
      const rows = await getListDataTracking(visit, trackings);
      return isCounted ? rows.map((row) => ({ ...row, numberValue: 1, isInputText: 0 })) : rows;
    },
    id: 'id',
    save: (row, values) => save(visit, row, values),
  });
}
