import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';

/** What is entered on the cards of a list, by card: a card that scrolls away is gone, what was typed on it is not. */
export type Entries<Entry> = Map<string, Entry>;

export function useEntry<Entry extends object>(entries: Entries<Entry>, key: string, empty: Entry) {
  const [entry, setEntry] = useState(() => entries.get(key) ?? empty);
  useUnsaved(entries.has(key));
  const edit = (changes: Partial<Entry>) => {
    const next = { ...entry, ...changes };
    entries.set(key, next);
    setEntry(next);
  };
  return [entry, edit] as const;
}
