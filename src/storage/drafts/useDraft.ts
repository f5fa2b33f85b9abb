import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { recordIn } from '@/core/format/read';
import type { Statement } from '@/platform/sqlite';
import { type Changes, standing, withEntries } from './changes';
import { readDraft, removeDraft, removingDraft, writeDraft, writingDraft } from './drafts';

interface Plan<Value> {
  /**
   * The current values of what the user changes, or a function that finds them by the entries. A value that has changed
   * since an entry wins over that entry.
   */
  known?: Partial<Value> | ((entered: Partial<Value>) => Partial<Value> | undefined);
  /** The first values of a new draft, such as the guid of its photos. They are saved with the first entry. */
  first?: () => Partial<Value>;
  /** Reads the saved JSON, for drafts that earlier builds have written in another form. */
  read?: (json: unknown) => Partial<Value> | undefined;
}

interface Held<Value> {
  name: string;
  first: Partial<Value>;
  /** Undefined until the database has been read; null when it has no draft. */
  changes?: Changes<Value> | null;
  /** Entries from before the database has been read. */
  early?: Partial<Value>;
}

/**
 * Unsent entries of a screen that has no table of its own. Each entry is saved at once, so that it is still there when
 * the screen is opened again, even if the phone has ended the application to free memory for the camera.
 */
export function useDraft<Value extends object>(name: string, plan: Plan<Value> = {}) {
  const { known = {}, first, read = recordIn<Value> } = plan;
  const knownOf = (entered: Partial<Value>) => (typeof known === 'function' ? (known(entered) ?? {}) : known);
  const begin = (changes?: null): Held<Value> => ({ name, first: first?.() ?? {}, changes });
  const [held, setHeld] = useState(() => begin());
  /** The latest state, also for functions from an earlier render. */
  const latest = useRef(held);
  const show = (next: Held<Value>) => {
    latest.current = next;
    setHeld(next);
  };

  const reading = useRef<Promise<void>>(undefined);
  const open = useEffectEvent(async (_: string) => {
    if (latest.current.name !== name) show(begin());
    const left = read(await readDraft(name));
    const { changes, early, ...now } = latest.current;
    // The draft may have ended meanwhile, or the name may have changed.
    if (now.name !== name || changes !== undefined) return;
    const begun = { ...now.first, ...left };
    show({ ...now, changes: early ? withEntries(begun, knownOf(early), early) : left ? begun : null });
  });
  useEffect(() => {
    reading.current = open(name);
  }, [name]);

  const valueIn = ({ changes, early, ...now }: Held<Value>) => {
    const known = knownOf(changes ?? {});
    const entered = changes === undefined ? early : standing(changes ?? {}, known);
    return now.name === name && entered ? ({ ...(!changes && now.first), ...known, ...entered } as Value) : undefined;
  };
  const enter = (values: Partial<Value>) => {
    const { changes, early, ...now } = latest.current;
    if (changes === undefined) show({ ...now, early: { ...early, ...values } });
    else show({ ...now, changes: withEntries(changes ?? now.first, knownOf({ ...changes, ...values }), values) });
  };
  const keep = async () => {
    await reading.current;
    const { name, changes } = latest.current;
    return changes ? writeDraft(name, changes) : removeDraft(name);
  };

  return {
    /** The known values with the entries; undefined until the draft has been read or something is entered. */
    value: valueIn(held),
    /** Like `value`, but includes entries since the last render. */
    now: () => valueIn(latest.current),
    /** Whether something is entered; undefined until the draft has been read. */
    isBegun: held.name === name && held.changes !== undefined ? held.changes !== null : undefined,
    /** Enters values; undefined clears one. Returns whether they were saved. */
    write: (values: Partial<Value>) => {
      enter(values);
      return keep();
    },
    /** Like `write`, but returns the statements, for use in another write. */
    writing: (values: Partial<Value>): Statement[] => {
      enter(values);
      const { changes } = latest.current;
      return changes ? writingDraft(name, changes) : removingDraft(name);
    },
    /**
     * Ends the draft, because it was sent or dropped. Later entries begin a new one, with `next` as its first values if
     * given.
     */
    end: (next?: Partial<Value>) => {
      show({ ...begin(null), ...(next && { first: next }) });
      return keep();
    },
  };
}

export type Draft<Value extends object> = ReturnType<typeof useDraft<Value>>;
