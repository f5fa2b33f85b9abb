import { type RecordPlan, useRecordForm } from '@/components/record/useRecordForm';
import { useLoaded } from '@/core/view/useLoaded';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { photosWritten } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries, noteEntry } from '@/storage/visits/reportState';

interface Plan<Row, Entry, Facts extends object>
  extends Pick<RecordPlan<Entry, Facts>, 'id' | 'checks' | 'facts' | 'keep' | 'next'> {
  visit: ReportVisit;
  /** Of the draft. */
  code: string;
  load: () => Promise<Row[]>;
  /** Of records that can be deleted: the server has it. */
  isSent?: (row: Row) => boolean;
}

/** A report that is a list of records, each with a form. Photos belong to the one whose `guiId` they carry. */
export function useRecords<Row extends Entry, Entry extends object, Facts extends object = object>({
  visit,
  code,
  load,
  isSent,
  keep,
  ...plan
}: Plan<Row, Entry, Facts>) {
  const { data: rows, reload } = useLoaded(load);
  const { isOpen, form, ...record } = useRecordForm<Entry, Facts>({
    ...plan,
    name: draftOfDay(visit, code),
    records: rows,
    photosOf: async ({ guiId }: { guiId?: string | null }) => {
      await photosWritten(visit);
      return guiId ? photosOf({ guid: guiId, shopId: visit.shopId, verification: false }) : [];
    },
    keep: async (entry) => {
      if (!(await keep(entry))) return false;
      void noteEntry(visit);
      await reload();
      return true;
    },
    onLeave: reload,
  });
  return {
    ...record,
    // One that is changed is known by its row.
    form: rows && form,
    rows,
    reload,
    isLoading: !rows || isOpen === undefined,
    /** Takes records off the list by what deletes them in the phone's file. */
    remove: async (remove: () => Promise<boolean>) => {
      await photosWritten(visit);
      // What is left may be what the server has.
      if (await remove()) await (isSent && (await load()).every(isSent) ? forgetEntries : noteEntry)(visit);
      await reload();
    },
  };
}
