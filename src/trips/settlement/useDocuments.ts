import { useState } from 'react';
import type { useBusy } from '@/core/view/useBusy';
import type { TripDocument } from './documents';

export type Documents = ReturnType<typeof useDocuments>;

/** The bills of a trip, which replace the lists while they are open, and the bills that were open last. */
export function useDocuments(run: ReturnType<typeof useBusy>[1]) {
  const [document, setDocument] = useState<TripDocument>();
  const [last, setLast] = useState<TripDocument>();
  return {
    document,
    last,
    /** The lists take no presses meanwhile, because the bills would replace what the user begins there. */
    open: (load: () => Promise<TripDocument>) => run(async () => setDocument(await load())),
    close() {
      setDocument(undefined);
      setLast(document);
    },
    forget: () => setLast(undefined),
  };
}
