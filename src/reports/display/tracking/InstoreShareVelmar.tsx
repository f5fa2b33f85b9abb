import { agrees, type Checks, online } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { someRow } from '../../kit/rules/rows';
import { type Facts, isEntered, noWayBack } from './checks';
import { tabsBy } from './settings';
import { TrackingGrid } from './TrackingGrid';
import { TrackingItem } from './TrackingItem';
import { useTrackingItems } from './useTrackingItems';
import { useTrackingReport } from './useTrackingReport';

const checks: Checks<Facts> = [
  online('toast'),
  someRow(isEntered, { text: 'Vui lòng làm báo cáo trước khi gửi dữ liệu' }),
  agrees('Xác nhận', noWayBack, 'Đồng ý'),
];

/** How many products each brand has in the store. */
export function InstoreShareVelmar({ navigation }: ScreenProps) {
  const settings = useAppState((state) => state.kpiinfo.reportItem);
  const trackings = recordIn<{ InstoreShare: string }>(settings)?.InstoreShare;
  const report = useTrackingReport({
    trackings,
    checks,
    send: (visit) => UploadController.DataInstoreShare(visit, trackings),
  });
  const { rows, form } = useTrackingItems(report, trackings, { isCounted: true });
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows}>
      <TrackingGrid
        tabs={tabsBy(rows ?? [])}
        whole={rows}
        renderRow={(row, place) => (
          <TrackingItem row={row} place={place} isOpen={form.canEdit()} onChange={form.onChange} />
        )}
      />
    </ReportPage>
  );
}
