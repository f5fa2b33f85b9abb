import { useEffect } from 'react';
import { mayDrop } from '@/core/navigation/leaving';
import { useUnsaved } from '@/core/view/unsaved';
import type { SheetProps } from './sheets';

interface Plan extends Pick<SheetProps, 'hold'> {
  close: () => void;
  /** There are entries that would be lost with the sheet. */
  hasEntries: boolean;
  /** The entries are being sent, so the user can't leave. */
  busy?: boolean;
}

/**
 * Asks the user before a sheet with entries closes, whichever way they leave. Returns the function for the sheet's own
 * close button.
 */
export function useSheetEntries({ close, hold, hasEntries, busy = false }: Plan) {
  useUnsaved(hasEntries);
  const leave = async () => {
    if (!hasEntries || (await mayDrop())) close();
  };
  useEffect(() => hold(busy || (hasEntries && leave)));
  return leave;
}
