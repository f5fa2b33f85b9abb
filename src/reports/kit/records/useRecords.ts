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
  /** Names the draft, together with the store and the day. */
  code: string;
  load: () => Promise<Row[]>;
  /**
   * For reports that accept more records after a send. Returns whether the server has a record, which is then not sent
   * again.
   */
  isSent?: (row: Row) => boolean;
}

/** A report that is a list of records, each with a form. A photo belongs to the record whose `guiId` it has. */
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
  /** Asks the user before a change of records that the server may already have, because they would not change there. */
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
    // Without the loaded rows, the form would save a changed record as a new one.
    form: rows && form,
    rows,
    reload,
    isLoading: !rows || isOpen === undefined,
    /** Notes which records are sent, in case no answer comes, and calls `send`. */
    send: async (send: () => Promise<unknown>) => {
      const waiting = (await load()).filter((row) => !isSent?.(row));
      if (await noteCarried(visit, code, waiting)) await send();
      await reload();
    },
    /** Removes records from the list. `remove` deletes them in the database. */
    remove: async (records: readonly Row[], remove: () => Promise<boolean>) => {
      if (!(await mayChange(records))) return;
      await photosWritten(visit);
      // If the server has all remaining records, nothing is left to send.
      if (await remove()) await (isSent && (await load()).every(isSent) ? forgetEntries : noteEntry)(visit);
      await reload();
    },
  };
}
