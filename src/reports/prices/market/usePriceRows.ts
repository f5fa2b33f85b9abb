import { updateItemPrice } from '@/storage/prices/marketPrices';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import type { PriceList } from './PriceReport';

/** The prices of a visit. Entries are saved at once. */
export function usePriceRows(report: VisitReport, load: PriceList['items']) {
  const { rows, form } = useReportRows({
    report,
    load: () => load(report.visit),
    id: 'productId',
    save: ({ id }, values) => updateItemPrice(id, values),
  });
  return { rows, form: { ...form, canEdit: () => report.isOpen } };
}
