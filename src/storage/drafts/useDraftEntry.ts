import { useState } from 'react';
import { recordIn } from '@/core/format/read';
import { useLoaded } from '@/core/view/useLoaded';
import { readDraft, removeDraft, writeDraft } from './drafts';

/** A record while a form is open for it: it outlasts a camera that takes the phone's memory. */
export function useDraftEntry<Entry extends object>(name: string) {
  const { data: left } = useLoaded(async () => ({ entry: recordIn<Entry>(await readDraft(name)) ?? null }));
  const [opened, open] = useState<Partial<Entry> | null>();
  return {
    /** Null while no form is open; nothing until that is known. */
    entry: opened === undefined ? left?.entry : opened,
    open,
    note: (entry: Partial<Entry>) => void writeDraft(name, entry),
    close: () => {
      open(null);
      void removeDraft(name);
    },
  };
}
