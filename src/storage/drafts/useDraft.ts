import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { recordIn } from '@/core/format/read';
import type { Statement } from '@/platform/sqlite';
import { type Changes, standing, withEntries } from './changes';
import { readDraft, removeDraft, removingDraft, writeDraft, writingDraft } from './drafts';

interface Plan<Value> {
  /**
   * What the user changes, as it is known now; the entries may say which one that is. What has changed there since an
   * entry wins over that entry.
   */
  known?: Partial<Value> | ((entered: Partial<Value>) => Partial<Value> | undefined);
  /** What something new begins with, such as the guid of its photos: kept with the first entry. */
  first?: () => Partial<Value>;
  /** For drafts that earlier builds have written in another form. */
  read?: (json: unknown) => Partial<Value> | undefined;
}

interface Held<Value> {
  name: string;
  first: Partial<Value>;
  /** Nothing until the phone's file is read; null when it has none. */
  changes?: Changes<Value> | null;
  /** What is entered until then. */
  early?: Partial<Value>;
}

/**
 * What a screen has entered and not sent, where no table of its own takes it. It is kept with each entry, so that it
 * outlasts the screen, and a camera that takes the phone's memory.
 */
export function useDraft<Value extends object>(name: string, plan: Plan<Value> = {}) {
  const { known = {}, first, read = recordIn<Value> } = plan;
  const knownOf = (entered: Partial<Value>) => (typeof known === 'function' ? (known(entered) ?? {}) : known);
  const begin = (changes?: null): Held<Value> => ({ name, first: first?.() ?? {}, changes });
  const [held, setHeld] = useState(() => begin());
  /** For what began before the last entry. */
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
    // It may have ended meanwhile, or be another one.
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
    /** Nothing until it is there. */
    value: valueIn(held),
    /** The same at this moment. */
    now: () => valueIn(latest.current),
    /** Whether something is entered; nothing until that is known. */
    isBegun: held.name === name && held.changes !== undefined ? held.changes !== null : undefined,
    /** Enters values; one that is undefined is no more. Answers whether the phone keeps them. */
    write: (values: Partial<Value>) => {
      enter(values);
      return keep();
    },
    /** The same as a part of another write. */
    writing: (values: Partial<Value>): Statement[] => {
      enter(values);
      const { changes } = latest.current;
      return changes ? writingDraft(name, changes) : removingDraft(name);
    },
    /** It is sent or dropped: what is entered from here on is another one, which may begin with `next`. */
    end: (next?: Partial<Value>) => {
      show({ ...begin(null), ...(next && { first: next }) });
      return keep();
    },
  };
}

export type Draft<Value extends object> = ReturnType<typeof useDraft<Value>>;
