import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { readDraft, removeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { type IssueItem, type IssuePhoto, IssueReportUpload } from '@/storage/issues/ofStores/issues';
import { serverPath } from '@/storage/photos/address';
import { withoutNamed } from '@/storage/send/namedPhotos';
import { photoEntry } from '@/storage/send/photoEntries';
import { type IssueSettings, type IssueTexts, issueChecks } from './checks';
import { known, photosIn, typesOf } from './issue';
import { type IssueContext, unsentPhotos, useIssueEntry } from './useIssueEntry';

export interface IssueToWrite extends IssueContext {
  /** The issue to change; undefined for a new one. */
  issue?: IssueItem;
  settings: IssueSettings;
  /** The types to choose from. Undefined in the list of all stores, where issues are changed without them. */
  types?: readonly string[];
  /** Called with the issue that the server has accepted. */
  put: (issue: IssueItem) => void;
}

interface Entry extends IssueTexts {
  guid: string;
  /** The photos that the server has. */
  photos: IssuePhoto[];
}

export const draftOf = ({ issue, visit }: IssueToWrite) => (issue ? `ISSUE${issue.guiid}` : draftOfDay(visit, 'ISSUE'));

/** A listed issue whose answer was lost is still kept as the new one. The next issue would replace or repeat it. */
async function endNewIssue({ issue, visit }: IssueToWrite) {
  const draft = draftOfDay(visit, 'ISSUE');
  const kept = recordIn<Entry>(await readDraft(draft));
  if (!issue || kept?.guid !== issue.guiid) return;
  await withoutNamed(await unsentPhotos(visit, issue.guiid), issue);
  await removeDraft(draft);
}

const entryOf = (issue?: IssueItem): Omit<Entry, 'guid'> => ({
  noteIssue: issue?.noteIssue ?? '',
  noteSolution: issue?.noteSolution ?? '',
  types: issue ? typesOf(issue) : [],
  photos: photosIn(issue?.imageIssues),
});

/** The form for a new issue, or for changes to an existing one. */
export function useStoreIssueForm(payload: IssueToWrite, close: () => void) {
  const { issue, visit, settings, types, put } = payload;
  const { entry, edit, ...written } = useIssueEntry<Entry>(draftOf(payload), visit, {
    guid: issue?.guiid,
    known: entryOf(issue),
  });
  useLoaded(() => endNewIssue(payload));
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const verb = issue ? 'Sửa' : 'Tạo';
  const allPhotos = (taken: typeof written.photos) => photosIn(entry?.photos, taken.map(photoEntry));

  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!entry) return;
      const taken = await written.readPhotos();
      const photos = allPhotos(taken);
      const checks = issueChecks(settings, !!types, verb.toLowerCase());
      if (!(await runChecks(checks, { ...entry, photoCount: photos.length }, { showPlace }))) return;
      const sent: IssueItem = {
        shopId: (types ? visit : issue)?.shopId ?? null,
        noteIssue: entry.noteIssue,
        noteSolution: entry.noteSolution,
        guiid: entry.guid,
        issueType: (types && entry.types.join(', ')) || null,
        issueStatus: known.raised,
        typeSend: issue ? 'EDIT' : 'CREATE',
        reportDate: visit.workDate ?? null,
        imageIssues: JSON.stringify(photos),
        isEditItem: 1,
      };
      const refusal = `Xảy ra lỗi khi ${verb} vấn đề!`;
      if (!(await IssueReportUpload(sent, visit, { photos: taken, refusal }))) return;
      put(sent);
      close();
      ToastSuccess(`${verb} thành công!`, 'Thông báo', 'top');
    });

  return {
    ...written,
    entry,
    edit: (values: Partial<Entry>) => void edit(values),
    photos: allPhotos(written.photos),
    remove(photo: IssuePhoto) {
      const isSame = ({ photoDate, photoPath }: IssuePhoto) => serverPath(photoDate, photoPath) === photo.photoPath;
      const taken = written.photos.filter(isSame);
      if (taken.length) void written.remove(taken);
      void edit({ photos: entry?.photos.filter(({ photoPath }) => photoPath !== photo.photoPath) });
    },
    fault,
    busy,
    verb,
    send,
  };
}
