import { isOn, listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { EntriesAndPhotos, type ReportTab } from '../../kit/photoGroups/EntriesAndPhotos';
import { checksOf } from './checks';
import { type TrackingSettings, trackingSettings } from './settings';
import { TrackingCompetitor } from './TrackingCompetitor';
import { useTrackingReport } from './useTrackingReport';

const entries = { key: 'first', title: 'Nhập liệu' };
const photos = { key: 'second', title: 'Hình ảnh' };

const pagesOf = ({ isTakeByCate, tabList }: TrackingSettings) => {
  if (isOn(isTakeByCate)) return [entries];
  const named = listIn<ReportTab>(tabList);
  return named?.length ? named : [entries, photos];
};

/** The items of the trackings that the settings name, with what a store has of them, and photos. */
export function DisplayMain({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const settings = trackingSettings(useAppState((state) => state.kpiinfo));
  const { DisplayCompetitor: trackings } = settings;
  const report = useTrackingReport({
    trackings,
    closedBy: ['otherDay', 'lock'],
    checks: checksOf(settings),
    send: (visit) => UploadController.DataTrackingCompetitor(visit, trackings),
  });
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage}>
      <EntriesAndPhotos navigation={navigation} isClosed={report.isClosed} pages={pagesOf(settings)}>
        <TrackingCompetitor navigation={navigation} report={report} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
