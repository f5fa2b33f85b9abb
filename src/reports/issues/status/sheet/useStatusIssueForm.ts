import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { confirm } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { removePhotos } from '@/photos/ownPhotos';
import { uuid } from '@/platform/uuid';
import { removeDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { guidOfNewIssue, guidOfNextIssue } from '@/storage/issues/status/newIssue';
import { photosOfIssue, sendIssue } from '@/storage/issues/status/sendIssue';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';
import { askRealTime } from '@/storage/rawReports/loaders';
import { useVisitedStore } from '@/storage/rawReports/useRawReport';
import { namedAmong, withoutNamed } from '@/storage/send/namedPhotos';
import { finishReport, type ReportVisit } from '@/storage/send/sendReport';
import { nameOf } from '@/storage/send/underway';
import { visitDate } from '@/storage/visitRows/visitDate';
import { type StatusIssueItem, shownPhotos } from '../issue';
import { creationChecks, updateChecks } from './checks';
import { loadChoices } from './choices';
import { blank, type Entry, entryOf, recordOf, sentPhotos } from './entry';

/** The report that an issue belongs to. A manager may update an issue of another store than the visited one. */
function useReportOf(issue: StatusIssueItem | undefined) {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const shopCode = useAppState((state) => state.shopinfo?.shopCode);
  const visited = useVisitedStore();
  const isElsewhere = !!issue?.shopId && issue.shopId !== visited.shopId;
  const store = isElsewhere ? { shopId: issue.shopId } : visited;
  return {
    visit: { shopId: store.shopId, workDate: visitDate(store), reportId },
    shopCode: isElsewhere ? '' : shopCode,
  };
}

const draftOf = (visit: ReportVisit, issue?: StatusIssueItem) => `ISSUE ${issue?.issueId ?? nameOf(visit)}`;

/** The form for a new issue, or for the update of a listed one: its entries, its photos and its send. */
export function useStatusIssueForm(issue: StatusIssueItem | undefined, close: () => void) {
  const { visit, shopCode } = useReportOf(issue);
  const { shopId, workDate, reportId } = visit;
  const known = issue ? entryOf(issue) : blank;
  const draft = useDraft<Entry>(draftOf(visit, issue), { known });
  const entry = draft.value ?? known;
  const edit = (change: (entry: Entry) => Entry) => void draft.write(change(draft.now() ?? known));
  const end = () => {
    close();
    return draft.end();
  };

  const choices = useLoaded(() => loadChoices({ shopId, reportId }));
  const { data: guid, change: changeGuid } = useLoaded(async () => {
    if (!issue) return guidOfNewIssue(visit);
    // An issue whose answer was lost is still kept as the new one. The next issue would replace or repeat it.
    if (issue.guid && issue.guid === (await guidOfNewIssue(visit))) {
      await guidOfNextIssue(visit);
      await removeDraft(draftOf(visit));
    }
    return issue.guid || uuid();
  });
  const filter = photosOfIssue(visit, guid);
  const evidence = useEvidence({
    filter,
    newPhoto: () => newPhoto({ shop: { shopId, shopCode }, day: workDate, reportId, photoType: 'ISSUE_REPORT', guid }),
  });

  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const submit = () =>
    run(async () => {
      if (!guid) return;
      Keyboard.dismiss();
      await photosWritten(visit);
      const facts = { ...entry, photos: (await photosOf(filter)).length };
      if (!(await runChecks(issue ? updateChecks : creationChecks, facts, { showPlace }))) return;
      const isAccepted = await sendIssue(visit, guid, (photos) => recordOf({ issue, guid, entry, photos }));
      if (!isAccepted) return;
      if (issue) return end();
      // The sheet stays open for the next issue.
      const next = await guidOfNextIssue(visit);
      changeGuid(() => next);
      void draft.end();
      void choices.reload();
    });

  const cancel = () =>
    run(async () => {
      await photosWritten(visit);
      let photos = await photosOf(filter);
      if ((await namedAmong(photos)).length) {
        const { data } = await askRealTime({ shopId, reportId });
        // Keep everything until it is known what the server has.
        if (!data) return close();
        const others = await withoutNamed(photos, data);
        if (others.length < photos.length) {
          await finishReport(visit);
          if (!issue) await guidOfNextIssue(visit);
          emit('RELOAD_DATA_ISSUE');
          photos = others;
          // An update may have a text that the server does not have.
          if (!issue && !photos.length) return end();
        }
      }
      const question = 'Dữ liệu khởi tạo vấn đề của bạn hiện tại sẽ bị xóa, Bạn có muốn đóng không ?';
      if ((photos.length || draft.isBegun) && !(await confirm('Chú ý', question))) return;
      if (!photos.length || (await removePhotos(photos))) await end();
    });

  return {
    entry,
    edit,
    choices,
    photos: [...evidence.photos, ...shownPhotos(sentPhotos(issue, evidence.photos))],
    evidence,
    isOpen: !!guid && !!draft.value && !busy,
    busy,
    fault,
    submit,
    cancel,
  };
}
