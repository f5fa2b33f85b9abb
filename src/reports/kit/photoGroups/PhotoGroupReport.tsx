import type { Check } from '@/core/checks/checks';
import type { Navigation } from '@/core/navigation/navigation';
import type { PhotoInfo } from '@/core/state/types';
import { type Count, countPhotos, isShort } from '@/photos/report/minimums';
import { toldByToast } from '@/storage/send/sendAndTell';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../frame/ReportPage';
import { useVisitReport } from '../frame/useVisitReport';
import { PhotoGroups } from './PhotoGroups';
import { showShort } from './ShortSheet';
import { type GroupParams, useGroups } from './useGroups';

interface Props {
  navigation: Navigation;
  params: GroupParams;
}

/** If a group has too few photos, shows the counts of all groups and then scrolls to the first one with too few. */
const isComplete: Check<Count[]> = async (counts) => {
  const short = counts.find(isShort);
  if (!short) return;
  await showShort(counts);
  return { at: { group: short.group?.code } };
};

/** A report that consists only of photos, taken group by group. */
export function PhotoGroupReport({ navigation, params }: Props) {
  const { keyPhoto, kpiData } = params;
  const own = useGroups(params);
  const report = useVisitReport<Count[]>({
    menu: kpiData,
    read: async () => {
      const photos: PhotoInfo[] = await own.report.load();
      const groups = own.groups.map(({ group }) => group);
      return countPhotos(photos, { groups, category: keyPhoto ? { key: keyPhoto } : undefined });
    },
    checks: [isComplete],
    send: (_, { visit }) => UploadController.DataPhoto(visit, { ...toldByToast, task: 'Đã hoàn thành' }),
  });
  return (
    <ReportPage navigation={navigation} report={report}>
      <PhotoGroups {...own} isSent={report.isSent} isOpen={own.isOpen && !report.isSent} />
    </ReportPage>
  );
}
