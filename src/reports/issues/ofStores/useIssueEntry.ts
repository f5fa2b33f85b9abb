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
import { withoutNamed } from '@/storage/send/namedPhotos';
import type { ReportVisit } from '@/storage/send/sendReport';

interface Written {
  /** Its new photos carry it. */
  guid: string;
  /** It has been on its way: the server may have it all the same. */
  isTried?: boolean;
}

const unsentPhotos = ({ shopId, workDate, reportId }: ReportVisit, guid: string | undefined) =>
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
    /** Before it is sent, and once the server has taken it. */
    setTried: (isTried: boolean) => edit({ isTried } as Partial<Entry>),
    photos,
    readPhotos,
    isAdding,
    add,
    remove: deletePhotosOfReport,
    /** The server has it: what is written from here on is another one. */
    beginAnew: () => end(),
  };
}

/** What is written, and where the server lists it: in the store of the visit, or among all stores. */
export interface IssueContext {
  visit: ReportVisit;
  list: ReportFilter;
}

async function drop(draft: string, { visit, list }: IssueContext) {
  await photosWritten(visit);
  const left = recordIn<Written>(await readDraft(draft));
  if (!left) return;
  let photos = await unsentPhotos(visit, left.guid);
  if (photos.length && left.isTried) {
    const { data } = await GetDataIssueReport(list);
    // All of it stays until that is known.
    if (!data) return;
    photos = await withoutNamed(photos, data);
  }
  if (!photos.length || (await removePhotos(photos))) await removeDraft(draft);
}

/** Ends when nothing is left of the entry before. */
let forgotten: Promise<void> = Promise.resolve();

/** The user has left what was written: it goes with its photos. */
export function forgetEntry(draft: string, context: IssueContext): Promise<void> {
  forgotten = drop(draft, context).catch((error) => console.log(`draft: ${error}`));
  return forgotten;
}

/** Shows a sheet for an entry. Whoever leaves it without sending drops what is written there. */
export async function whileWriting(draft: string, context: IssueContext, show: () => Promise<unknown>) {
  await forgotten;
  await show();
  void forgetEntry(draft, context);
}
