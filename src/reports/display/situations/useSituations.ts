import { ToastSuccess } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { uuid } from '@/platform/uuid';
import {
  deleteItemDisplaySituation,
  getDataDisplaySituation,
  insertDisplaySituation,
  type Situation,
  updateDisplaySituation,
} from '@/storage/display/situations';
import { useDraftEntry } from '@/storage/drafts/useDraftEntry';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { photosWritten } from '@/storage/photos/photoChanges';
import { deletePhotoByGuid } from '@/storage/photos/photoWrites';
import type { ReportVisit } from '@/storage/send/sendReport';
import { noteEntry } from '@/storage/visits/reportState';

/** One that is being written; a new one has no id yet. */
export type Entry = Pick<Situation, 'guiId' | 'issueDisplay' | 'displayItemName' | 'note'> & Partial<Situation>;

/**
 * What a visit noted of the displays, with photos, and the entry that is being written: it outlasts a camera that takes
 * the phone's memory.
 */
export function useSituations(visit: ReportVisit) {
  const { shopId = null, workId = null, workDate = null } = visit;
  const { data: rows, reload } = useLoaded(() => getDataDisplaySituation(visit));
  const draft = useDraftEntry<Entry>(draftOfDay(visit, 'DISPLAYSITUATION'));
  const { photos = [], take, remove: removePhotos } = usePhotoReport();

  const write = (entry: Entry) => {
    draft.open(entry);
    draft.note(entry);
  };
  const close = () => {
    draft.close();
    return reload();
  };
  const ofType = (type: string) => photos.filter(({ photoType }) => photoType === type);

  return {
    rows,
    reload,
    isLoading: !rows || draft.entry === undefined,
    entry: draft.entry as Entry | null | undefined,
    write,
    add: () => write({ guiId: uuid(), issueDisplay: '', displayItemName: '', note: '' }),
    save: async (entry: Entry) => {
      const isKept = entry.id
        ? await updateDisplaySituation(entry)
        : await insertDisplaySituation({ ...entry, shopId, workId, reportDate: workDate, upload: 0 });
      if (!isKept) return;
      void noteEntry(visit);
      await close();
      ToastSuccess('Lưu thành công!');
    },
    cancel: async ({ id, guiId }: Entry) => {
      await photosWritten(visit);
      if (!id) await deletePhotoByGuid(guiId);
      await close();
    },
    remove: async (situation: Situation) => {
      await photosWritten(visit);
      if (await deleteItemDisplaySituation(situation)) void noteEntry(visit);
      await reload();
    },
    photoOf: (photoType: string) => ofType(photoType).at(-1),
    /** The new photo takes the place of the one before. */
    shoot: (photoType: string, guid: string | null) => {
      const before = ofType(photoType);
      const photo = { photoType, photoDesc: `Display_${workId}`, guid };
      return take(photo, () => before.length && removePhotos(before));
    },
  };
}

export type Situations = ReturnType<typeof useSituations>;
