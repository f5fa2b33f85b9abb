import { LoadingView } from '@/components/loading/LoadingView';
import type { ItemOfVisit } from '@/storage/tracking/items';
import type { Ids } from '@/storage/visitRows/ids';
import { levelOf, tabsBy } from '../settings';
import { TrackingGrid } from '../TrackingGrid';
import { TrackingItem } from '../TrackingItem';
import { useTrackingItems } from '../useTrackingItems';
import { rulesOf } from './checks';

interface Props {
  trackings: Ids;
  /** A change of it reads the entries again. */
  version: unknown;
  /** With it items have a price beside their count, and both stand still once the report is closed. */
  prices?: 'open' | 'closed';
}

const levels = [
  // Sub-categories differ from their category there alone.
  {
    ...levelOf('subCatId'),
    title: ({ category, subCategory }: ItemOfVisit) => (category === 'HA' && subCategory) || '',
  },
  levelOf('competitorId'),
];

/** What each brand has of the items. */
export function ShareForm({ trackings, version, prices }: Props) {
  const { rows, form } = useTrackingItems(trackings, { version, isCounted: !prices });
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
          hasPrice={!!prices}
          rules={prices && rulesOf(row, rows)}
          isOpen={prices !== 'closed' && form.isOpen(row)}
          onChange={form.onChange}
        />
      )}
    />
  );
}
