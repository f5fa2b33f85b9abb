import { useState } from 'react';
import type { useBusy } from '@/core/view/useBusy';
import type { TripDocument } from './documents';

export type Documents = ReturnType<typeof useDocuments>;

/** The bills of a trip while they are open in place of the lists, and those that were open last. */
export function useDocuments(run: ReturnType<typeof useBusy>[1]) {
  const [document, setDocument] = useState<TripDocument>();
  const [last, setLast] = useState<TripDocument>();
  return {
    document,
    last,
    /** The lists wait for it: it does not come over what was begun meanwhile. */
    open: (load: () => Promise<TripDocument>) => run(async () => setDocument(await load())),
    close() {
      setDocument(undefined);
      setLast(document);
    },
    forget: () => setLast(undefined),
  };
}
