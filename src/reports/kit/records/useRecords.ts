import { type RecordPlan, useRecordForm } from '@/components/record/useRecordForm';
import { useLoaded } from '@/core/view/useLoaded';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { photosWritten } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries, noteEntry, notingEntry } from '@/storage/visits/reportState';
import { carriedRecords, mayDiffer, noteCarried } from './carried';

interface Plan<Row, Entry, Facts extends object>
  extends Pick<RecordPlan<Entry, Facts>, 'id' | 'checks' | 'facts' | 'keep' | 'next'> {
  visit: ReportVisit;
  /** Of the draft. */
  code: string;
  load: () => Promise<Row[]>;
  /** For a report that takes more after a send, which carries only what the server does not have: it has this one. */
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
  const idOf = (record: Entry) => record[plan.id as keyof Entry];
  /** What the server may have cannot be taken back there: the user decides. */
  const mayChange = async (records: readonly Entry[]) => {
    const carried = (await carriedRecords<Row>(visit, code)).map(idOf);
    return !records.some((record) => carried.includes(idOf(record))) || mayDiffer();
  };
  const { isOpen, form, ...record } = useRecordForm<Entry, Facts>({
    ...plan,
    name: draftOfDay(visit, code),
    records: rows,
    photosOf: async ({ guiId }: { guiId?: string | null }) => {
      await photosWritten(visit);
      return guiId ? photosOf({ guid: guiId, shopId: visit.shopId, verification: false }) : [];
    },
    keep: async (entry, ending) => {
      if (!(await mayChange([entry])) || !(await keep(entry, [...ending, ...notingEntry(visit)]))) return false;
      void noteEntry(visit);
      return true;
    },
    onKept: reload,
    onLeave: reload,
  });
  return {
    ...record,
    // One that is changed is known by its row.
    form: rows && form,
    rows,
    reload,
    isLoading: !rows || isOpen === undefined,
    /** Sends those that wait. */
    send: async (send: () => Promise<unknown>) => {
      const waiting = (await load()).filter((row) => !isSent?.(row));
      if (await noteCarried(visit, code, waiting)) await send();
      await reload();
    },
    /** Takes records off the list by what deletes them in the phone's file. */
    remove: async (records: readonly Row[], remove: () => Promise<boolean>) => {
      if (!(await mayChange(records))) return;
      await photosWritten(visit);
      // What is left may be what the server has.
      if (await remove()) await (isSent && (await load()).every(isSent) ? forgetEntries : noteEntry)(visit);
      await reload();
    },
  };
}
