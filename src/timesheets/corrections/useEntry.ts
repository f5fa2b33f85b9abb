import { useState } from 'react';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';

/**
 * The entries on the cards of a list, by the key of the card. They are kept here because a card that scrolls away is
 * unmounted.
 */
export function useEntries<Entry extends object>(navigation: Navigation) {
  const [entries] = useState(() => new Map<string, Entry>());
  const [hasEntries, setHasEntries] = useState(false);
  useLeaving({ navigation, hasEntries });
  return {
    get: (key: string) => entries.get(key),
    set(key: string, entry: Entry) {
      entries.set(key, entry);
      setHasEntries(true);
    },
    delete(key: string) {
      entries.delete(key);
      setHasEntries(entries.size > 0);
    },
  };
}

export type Entries<Entry extends object> = ReturnType<typeof useEntries<Entry>>;

export function useEntry<Entry extends object>(entries: Entries<Entry>, key: string, empty: Entry) {
  const [entry, setEntry] = useState(() => entries.get(key) ?? empty);
  const edit = (changes: Partial<Entry>) => {
    const next = { ...entry, ...changes };
    entries.set(key, next);
    setEntry(next);
  };
  return [entry, edit] as const;
}
