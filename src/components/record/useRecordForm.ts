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
  /** How many it has. */
  photos: number;
}

export interface RecordPlan<Entry, Facts extends object = object> {
  /** Of the draft. */
  name: string;
  /** The records that may be changed in it, and the member that tells them apart; a new one has none. */
  records?: readonly Entry[];
  id?: keyof Entry;
  /** What a new one begins with, where the form is open by itself. */
  first?: () => Entry;
  /** The photos that go with a record. */
  photosOf?: (entry: Entry) => Promise<PhotoInfo[]>;
  checks: Checks<RecordFacts<Entry> & Facts>;
  /** What else they look at. */
  facts?: Facts;
  /**
   * Keeps a record; answers whether that was possible. The application may end right after it: what would be entered
   * twice takes `ending` into the same write, which ends the form of a new one.
   */
  keep: (entry: Entry, ending: readonly Statement[]) => Promise<unknown>;
  /** What the form goes on with after that; without it, it closes. */
  next?: (kept: Entry) => Entry;
  /** The phone has it: the list reads again. */
  onKept?: () => unknown;
  /** The user has left the form. */
  onLeave?: () => unknown;
}

/** What the draft notes besides the fields. */
interface Noted {
  /** The id of the record that is changed. */
  changes?: unknown;
  isChanged?: 1;
}

/** A record in a form. What is entered outlasts the screen until it is kept, or dropped on purpose. */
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

  /** Opens the form for a record of the list, or for a new one that begins like this. */
  const open = (record: Entry) => {
    void end();
    return write((idOf(record) ? { changes: idOf(record) } : record) as Partial<Draft>);
  };
  const save = () =>
    run(async () => {
      // The second of two quick taps would find the next record, and call it empty.
      if (Date.now() - keptAt.current < doubleTap) return;
      Keyboard.dismiss();
      const entry = entryNow();
      const ending = idOf(entry) ? [] : removingDraft(name);
      const looked = { ...(facts as Facts), entry, photos: (await photosOf(entry)).length };
      if (!(await runChecks(checks, looked, { showPlace })) || !(await keep(entry, ending))) return;
      keptAt.current = Date.now();
      const goOn = () => (next && !first ? open(next(entry)) : end(next?.(entry) as Partial<Draft>));
      // A new one would be entered twice if the application ended with its draft still there; a changed one is known by
      // the list.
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
      // They would wait to be sent with a record that never was.
      for (const { id } of photos) await dropPhotos({ id });
      await end();
      onLeave?.();
    });
  const edit = (values: Partial<Entry>) => {
    // Whoever types has seen which record it is.
    keptAt.current = 0;
    fault?.end();
    void write({ ...values, isChanged: 1 });
  };
  const isOpen = first ? !!value : isBegun;
  return {
    /** Nothing until the phone has told whether a record was left in the form. */
    isOpen,
    open,
    /** For its page; nothing while it is closed. */
    form: isOpen ? { entry: value as Entry, now: entryNow, edit, save, leave, busy, fault } : undefined,
  };
}

export type RecordForm<Entry extends object> = NonNullable<ReturnType<typeof useRecordForm<Entry>>['form']>;
