import { LoadingView } from '@/components/loading/LoadingView';
import type { ItemOfVisit } from '@/storage/tracking/items';
import type { Ids } from '@/storage/visitRows/ids';
import type { VisitReport } from '../../../kit/frame/useVisitReport';
import { levelOf, tabsBy } from '../settings';
import { TrackingGrid } from '../TrackingGrid';
import { TrackingItem } from '../TrackingItem';
import { useTrackingItems } from '../useTrackingItems';
import { rulesOf } from './checks';

interface Props {
  report: VisitReport;
  trackings: Ids;
  /** Items have a price beside their count. Neither can be changed on another day. */
  hasPrices?: true;
}

const levels = [
  // Only in this category do sub-categories differ from their category.
  {
    ...levelOf('subCatId'),
    title: ({ category, subCategory }: ItemOfVisit) => (category === 'HA' && subCategory) || '',
  },
  levelOf('competitorId'),
];

/** What each brand has of the items. */
export function ShareForm({ report, trackings, hasPrices }: Props) {
  const { rows, form } = useTrackingItems(report, trackings, { isCounted: !hasPrices });
  if (!rows) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;
  return (
    <TrackingGrid
      tabs={tabsBy(rows)}
      levels={levels}
      whole={rows}
      renderRow={(row, place) => (
        <TrackingItem
          row={row}
          place={place}
          hasPrice={hasPrices}
          rules={hasPrices && rulesOf(row, rows)}
          isOpen={hasPrices ? report.isOpen : form.canEdit()}
          onChange={form.onChange}
        />
      )}
    />
  );
}
