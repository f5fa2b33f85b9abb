import { removeDuplicate } from '@/core/format/lists';
import { Capitalize } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageInfo } from '@/core/overlay/dialogs';
import { insertTrackingDV } from '@/storage/tracking/entries';
import { getListTrack, type ItemOfVisit } from '@/storage/tracking/items';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { levelOf } from '../settings';
import { TrackingGrid } from '../TrackingGrid';
import { TrackingItem } from '../TrackingItem';
import { checksWithoutPhotos } from './checks';
import { useCountReport } from './useCountReport';

const byBrand = [levelOf('competitorId')];
const sent = { iconRight: 'check', rightFunc: () => MessageInfo('Dữ liệu đã được gửi.') };

/** A tab for each category. It also shows items of other categories whose names contain its own. */
const tabsOf = (rows: readonly ItemOfVisit[]) =>
  removeDuplicate(rows, 'category').map(({ category }) => ({
    key: String(category),
    title: Capitalize(category ?? ''),
    rows: rows.filter((row) => row.category?.includes(category ?? '')),
  }));

/** How many units of everything that is tracked the store has. */
export function InstoreShareVolna({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const { report, rows, form, put, reload } = useCountReport({
    items: getListTrack,
    save: insertTrackingDV,
    closedBy: [],
    checks: checksWithoutPhotos,
  });
  // A count can be replaced, but not removed: when the user leaves an empty field, it shows the old count again.
  const change = (row: ItemOfVisit, { display }: Partial<ItemOfVisit>) => {
    if (display) return form.onChange(row, { display });
    put(({ id }) => id === row.id, { display: null });
    if (display === 0) MessageInfo('số lượng lớn hơn 0');
  };
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      button={report.isSent ? sent : undefined}
      isLoading={!rows}
    >
      <TrackingGrid
        tabs={tabsOf(rows ?? [])}
        levels={byBrand}
        renderRow={(row, place) => (
          <TrackingItem
            row={row}
            place={place}
            name={[row.competitorName, row.subCategory].filter(Boolean).join(' ') || undefined}
            isOpen={form.canEdit()}
            onChange={change}
            onLeave={(count) => count === null && void reload()}
          />
        )}
      />
    </ReportPage>
  );
}
