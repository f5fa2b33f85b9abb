import { recordIn } from '@/core/format/read';
import { useBusy } from '@/core/view/useBusy';
import { addPhotos, deletePhotosOfReport, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { uuid } from '@/platform/uuid';
import { readDraft, removeDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { GetDataIssueReport, GetPhotosIssue } from '@/storage/issues/ofStores/issues';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { ReportFilter } from '@/storage/rawReports/loaders';
import { namedAmong, withoutNamed } from '@/storage/send/namedPhotos';
import type { ReportVisit } from '@/storage/send/sendReport';

interface Written {
  /** Links the new photos to the entry. */
  guid: string;
}

export const unsentPhotos = ({ shopId, workDate, reportId }: ReportVisit, guid: string | undefined) =>
  GetPhotosIssue(shopId, workDate, reportId, guid, true);

/** An issue or a note while it is written, with the photos that are taken for it. */
export function useIssueEntry<Entry extends Written>(
  draft: string,
  visit: ReportVisit,
  begun: { guid?: string; known: Omit<Entry, 'guid'> },
) {
  const {
    value: entry,
    write: edit,
    end,
  } = useDraft<Entry>(draft, {
    known: begun.known as Partial<Entry>,
    first: () => ({ guid: begun.guid ?? uuid() }) as Partial<Entry>,
  });
  const [photos = [], readPhotos] = usePhotos((guid) => unsentPhotos(visit, guid), entry?.guid);
  const [isAdding, run] = useBusy();

  const add = (source: PhotoSource) =>
    run(async () => {
      await edit({});
      const { shopId, shopCode = '', workDate, reportId } = visit;
      const photo = newPhoto({
        shop: { shopId, shopCode },
        day: workDate,
        reportId,
        photoType: 'ISSUE_REPORT',
        guid: entry?.guid,
      });
      await addPhotos(source, photo);
    });
  const isEntered = ([name, value]: [string, unknown]) =>
    !!entry && JSON.stringify(entry[name as keyof Entry]) !== JSON.stringify(value);
  return {
    entry,
    edit,
    isFilled: photos.length > 0 || Object.entries(begun.known).some(isEntered),
    photos,
    readPhotos,
    isAdding,
    add,
    remove: deletePhotosOfReport,
    /** Called once the server has accepted the entry. What the user writes next is a new one. */
    beginAnew: () => end(),
  };
}

/**
 * The visit under which an entry is sent, and the server's list that contains it: that of one store, or of all stores.
 */
export interface IssueContext {
  visit: ReportVisit;
  list: ReportFilter;
}

async function drop(draft: string, { visit, list }: IssueContext) {
  await photosWritten(visit);
  const left = recordIn<Written>(await readDraft(draft));
  if (!left) return;
  let photos = await unsentPhotos(visit, left.guid);
  if ((await namedAmong(photos)).length) {
    const { data } = await GetDataIssueReport(list);
    // Keep everything until it is known what the server has.
    if (!data) return;
    photos = await withoutNamed(photos, data);
  }
  if (!photos.length || (await removePhotos(photos))) await removeDraft(draft);
}

/** Resolves once the previous entry is deleted. */
let forgotten: Promise<void> = Promise.resolve();

/** Deletes an entry that the user has left, with those of its photos that the server does not have. */
export function forgetEntry(draft: string, context: IssueContext): Promise<void> {
  forgotten = drop(draft, context).catch((error) => console.log(`draft: ${error}`));
  return forgotten;
}

/** Shows the sheet of an entry. If the user leaves it without sending, the entry is deleted. */
export async function whileWriting(draft: string, context: IssueContext, show: () => Promise<unknown>) {
  await forgotten;
  await show();
  void forgetEntry(draft, context);
}
