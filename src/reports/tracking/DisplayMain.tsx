import { useState } from 'react';
import { isOn, listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { UploadController } from '@/storage/send/UploadController';
import { reopenTracking } from '@/storage/tracking/entries';
import { getAllListTrackUpload, getListDataTracking } from '@/storage/tracking/items';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import { EntriesAndPhotos, type ReportTab } from '../photoGroups/EntriesAndPhotos';
import { checksOf, type Facts } from './checks';
import { type TrackingSettings, trackingSettings } from './settings';
import { TrackingCompetitor } from './TrackingCompetitor';

const entries = { key: 'first', title: 'Nhập liệu' };
const photos = { key: 'second', title: 'Hình ảnh' };

const pagesOf = ({ isTakeByCate, tabList }: TrackingSettings) => {
  if (isOn(isTakeByCate)) return [entries];
  const named = listIn<ReportTab>(tabList);
  return named?.length ? named : [entries, photos];
};

/** What a store has of the trackings that the settings name, with photos. */
export function DisplayMain({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const visit = useAppState((state) => state.workinfo);
  const settings = trackingSettings(useAppState((state) => state.kpiinfo));
  const { DisplayCompetitor: trackings } = settings;
  const { data: sent, reload } = useLoaded(() => getAllListTrackUpload(visit, trackings));
  const [answers, setAnswers] = useState(0);
  const answered = () => {
    setAnswers((count) => count + 1);
    return reload();
  };

  const report = useVisitReport<Facts>({
    closedBy: ['otherDay', 'lock'],
    isSent: sent && sent.length > 0,
    reopen: async ({ visit }) => {
      await reopenTracking(visit, trackings);
      await answered();
    },
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: await getListDataTracking(visit, trackings),
      photos: await getAllPhotos(reportId, shopId, workDate),
    }),
    checks: checksOf(settings),
    send: async (_, { visit }) => {
      await UploadController.DataTrackingCompetitor(visit, trackings);
      await answered();
    },
  });
  const isClosed = report.isSent || report.isOtherDay;
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage} isLoading={!sent}>
      <EntriesAndPhotos navigation={navigation} Status={isClosed ? 1 : 0} pages={pagesOf(settings)}>
        <TrackingCompetitor navigation={navigation} reload={answers} Status={isClosed} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
