/*
 * Screen for a visit's target products, with their numbers and photos. Stored data decides whether
 * the report counts as sent, and it is read again after a reopening. Before a send, a checklist is
 * built from the finished tasks, the photos and the settings; if it is incomplete, the sheet opens
 * and the send stops. The search button adds products while the report is open, and the checklist
 * can be opened from the header once it is closed.
 */
import { useState } from 'react';
import { online } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { DisplayContext } from '@/storage/display/DisplayContext';
import { getAllPhotos } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { pickProducts } from '../../kit/productForm/MoreProducts';
import { useDisplaySettings } from '../frame/settings';
import { showChecklist } from './CheckDone';
import { type Checklist, checklistOf, isComplete } from './checklist';
import { InputDisplay } from './InputDisplay';

const askFor = (checklist: Checklist) =>
  showChecklist({ title: 'Bạn chưa hoàn thành các mục màu đỏ bên dưới', checklist });

/** What a store displays of its target products, and of others that the user adds, with photos. */
export function DisplayByTarget({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const settings = useDisplaySettings();
  // Serves as a version for the form: a new number makes it load its tabs and rows again.
  const [additions, setAdditions] = useState(0);
  // The first row speaks for the whole list. An empty list gives false, not undefined, so the page
  // does not stay in its loading state.
  const { data: isSent, reload } = useLoaded(
    async () => (await DisplayContext.DisplayTargetGetList(visit))[0]?.upload === 1,
  );
  // Reads the stored data at each call, so entries and photos made since the last one are counted.
  const read = async ({ reportId, shopId, workDate }: ReportVisit) =>
    checklistOf(await DisplayContext.taskDone(visit), await getAllPhotos(reportId, shopId, workDate), settings);
  // The checklist is tested before the connection, so a user who is offline still learns what is
  // missing.
  const report = useVisitReport<Checklist>({
    isSent,
    // Reloading after the reopening brings `isSent` in line with the stored state.
    reopen: ({ visit }) => DisplayContext.reopen(visit).then(reload),
    read: ({ visit }) => read(visit),
    checks: [
      (checklist) => !isComplete(checklist) && { next: () => askFor(checklist) },
      online('toast', 'Không có kết nối mạng', 'error'),
    ],
    send: (_, { visit }) => DisplayContext.displayUpload(visit, reload),
  });

  const [, run] = useBusy();
  const addProducts = async () => {
    const chosen = await pickProducts(await DisplayContext.GetProductMore(visit));
    // An empty choice ends here, with nothing stored and no reload of the form.
    if (!chosen.length) return;
    await DisplayContext.AddMore(chosen);
    // Must follow the finished `AddMore`, or the form could load before the new products are
    // stored.
    setAdditions(additions + 1);
  };
  // Builds a new checklist for the sent report, with the same rules as before the send.
  const showDone = async () =>
    showChecklist({ title: 'Báo cáo đã gửi lên hệ thống', checklist: await read(report.visit) });

  const isClosed = report.isClosed;
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.name}
      button={isClosed ? { iconRight: 'poll', rightFunc: () => void run(showDone) } : undefined}
      middle={report.isOpen ? { iconMiddle: 'search', middleFunc: () => void run(addProducts) } : undefined}
      isLoading={isSent === undefined}
    >
      <EntriesAndPhotos navigation={navigation} isClosed={isClosed}>
        <InputDisplay report={report} additions={additions} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
