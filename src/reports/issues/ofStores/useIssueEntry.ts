import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { recordIn } from '@/core/format/read';
import { useBusy } from '@/core/view/useBusy';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { GetPhotosIssue } from '@/storage/issues/ofStores/issues';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { ReportVisit } from '@/storage/send/sendReport';

interface Written {
  /** Its new photos carry it. */
  guid: string;
}

const unsentPhotos = ({ shopId, workDate, reportId }: ReportVisit, guid: string | undefined) =>
  GetPhotosIssue(shopId, workDate, reportId, guid, true);

/** Ends when nothing is left of the entry before. */
let forgotten: Promise<void> = Promise.resolve();

/**
 * An issue or a note while it is written, with the photos that are taken for it. Its draft outlasts a camera that takes
 * the phone's memory.
 */
export function useIssueEntry<Entry extends Written>(draft: string, visit: ReportVisit, begin: () => Entry) {
  const [entry, setEntry] = useState<Entry>();
  /** For a sheet over the form: it opened before the last keystroke. */
  const latest = useRef(entry);
  const show = (next: Entry) => {
    latest.current = next;
    setEntry(next);
  };
  const open = useEffectEvent(async () => {
    await forgotten;
    show({ ...begin(), ...recordIn<Entry>(await readDraft(draft)) });
  });
  useEffect(() => void open(), []);

  const [photos = [], readPhotos] = usePhotos((guid) => unsentPhotos(visit, guid), entry?.guid);
  const [isAdding, run] = useBusy();

  const edit = async (values: Partial<Entry>) => {
    if (!latest.current) return;
    const next = { ...latest.current, ...values };
    show(next);
    await writeDraft(draft, next);
  };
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
  return {
    entry,
    edit,
    photos,
    readPhotos,
    isAdding,
    add,
    remove: removePhotos,
    /** The server has it: what is written from here on is another one. */
    beginAnew: () => {
      show(begin());
      return removeDraft(draft);
    },
  };
}

async function drop(draft: string, visit: ReportVisit) {
  await photosWritten(visit);
  const left = recordIn<Written>(await readDraft(draft));
  if (!left) return;
  const photos = await unsentPhotos(visit, left.guid);
  if (!photos.length || (await removePhotos(photos))) await removeDraft(draft);
}

/** The user has left what was written: it goes with its photos. */
export function forgetEntry(draft: string, visit: ReportVisit): Promise<void> {
  forgotten = drop(draft, visit).catch((error) => console.log(`draft: ${error}`));
  return forgotten;
}
