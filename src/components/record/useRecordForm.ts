import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Checks, runChecks } from '@/core/checks/checks';
import { mayDrop } from '@/core/navigation/leaving';
import type { PhotoInfo } from '@/core/state/types';
import { doubleTap } from '@/core/view/doubleTap';
import { useBusy } from '@/core/view/useBusy';
import type { Statement } from '@/platform/sqlite';
import { removingDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { dropPhotos } from '@/storage/send/namedPhotos';

/** What the checks of a record look at. */
export interface RecordFacts<Entry> {
  entry: Entry;
  photos: number;
}

export interface RecordPlan<Entry, Facts extends object = object> {
  /** The name of the draft. */
  name: string;
  /** The records that can be edited, and the member that identifies them. A new record has no id. */
  records?: readonly Entry[];
  id?: keyof Entry;
  /** The values of a new record. With it, the form opens by itself. */
  first?: () => Entry;
  /** The photos that go with a record. */
  photosOf?: (entry: Entry) => Promise<PhotoInfo[]>;
  checks: Checks<RecordFacts<Entry> & Facts>;
  /** Further facts for the checks. */
  facts?: Facts;
  /**
   * Saves a record and returns whether that worked. `ending` removes the draft of a new record. Put it into the same
   * write if saving again would add the record twice: the application may end at any time.
   */
  keep: (entry: Entry, ending: readonly Statement[]) => Promise<unknown>;
  /**
   * Returns the record with which the form continues after a save. Without it, the form closes, or starts again with
   * `first`.
   */
  next?: (kept: Entry) => Entry;
  /** Called after a save, to load the list again. */
  onKept?: () => unknown;
  /** The user has left the form. */
  onLeave?: () => unknown;
}

/** What the draft contains besides the fields. */
interface Noted {
  /** The id of the record that is changed. */
  changes?: unknown;
  isChanged?: 1;
}

/** The form of a record. What the user enters stays in a draft until the record is saved or the user drops it. */
export function useRecordForm<Entry extends object, Facts extends object = object>(plan: RecordPlan<Entry, Facts>) {
  const { name, id, records, first, photosOf = async () => [], checks, facts, keep, next, onKept, onLeave } = plan;
  type Draft = Entry & Noted;
  const idOf = (record: Entry) => id && record[id];
  const { value, now, isBegun, write, end } = useDraft<Draft>(name, {
    first: first as (() => Partial<Draft>) | undefined,
    known: ({ changes }) => records?.find((one) => changes && idOf(one) === changes) as Partial<Draft> | undefined,
  });
  const entryNow = (): Entry => {
    const { changes, isChanged, ...entry } = now() as Draft;
    return entry as Entry;
  };
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const keptAt = useRef(0);

  /** Opens the form for a record of the list, or for a new one with these values. */
  const open = (record: Entry) => {
    void end();
    return write((idOf(record) ? { changes: idOf(record) } : record) as Partial<Draft>);
  };
  const save = () =>
    run(async () => {
      // After a quick double tap, the second save would check the next record, which is still empty.
      if (Date.now() - keptAt.current < doubleTap) return;
      Keyboard.dismiss();
      const entry = entryNow();
      const ending = idOf(entry) ? [] : removingDraft(name);
      const looked = { ...(facts as Facts), entry, photos: (await photosOf(entry)).length };
      if (!(await runChecks(checks, looked, { showPlace })) || !(await keep(entry, ending))) return;
      keptAt.current = Date.now();
      const goOn = () => (next && !first ? open(next(entry)) : end(next?.(entry) as Partial<Draft>));
      // If the application ended while the draft of a new record was still there, the record would be entered twice.
      // That can't happen to a changed record, because it has an id.
      if (!idOf(entry)) await goOn();
      await onKept?.();
      if (idOf(entry)) await goOn();
    });
  const leave = () =>
    run(async () => {
      const entry = entryNow();
      const photos = idOf(entry) ? [] : await photosOf(entry);
      const isChanged = now()?.isChanged || photos.length > 0;
      if (isChanged && !(await mayDrop())) return;
      // Otherwise the photos would wait to be sent with a record that does not exist.
      for (const { id } of photos) await dropPhotos({ id });
      await end();
      onLeave?.();
    });
  const edit = (values: Partial<Entry>) => {
    // A user who types has seen the next record, so another save is no double tap.
    keptAt.current = 0;
    fault?.end();
    void write({ ...values, isChanged: 1 });
  };
  const isOpen = first ? !!value : isBegun;
  return {
    /** Undefined until the draft has been read. With `first`, false until then. */
    isOpen,
    open,
    /** What the form's page needs. Undefined while the form is closed. */
    form: isOpen ? { entry: value as Entry, now: entryNow, edit, save, leave, busy, fault } : undefined,
  };
}

export type RecordForm<Entry extends object> = NonNullable<ReturnType<typeof useRecordForm<Entry>>['form']>;
