import { useEffect } from 'react';
import { mayDrop } from '@/core/navigation/leaving';
import { useUnsaved } from '@/core/view/unsaved';
import type { SheetProps } from './sheets';

interface Plan extends Pick<SheetProps, 'hold'> {
  close: () => void;
  /** Something is entered that goes with the sheet. */
  hasEntries: boolean;
  /** It is on its way: nobody leaves. */
  busy?: boolean;
}

/** A sheet with entries is not left without a question, whichever way. Answers the way out for its own button. */
export function useSheetEntries({ close, hold, hasEntries, busy = false }: Plan) {
  useUnsaved(hasEntries);
  const leave = async () => {
    if (!hasEntries || (await mayDrop())) close();
  };
  useEffect(() => hold(busy || (hasEntries && leave)));
  return leave;
}
