import { useState } from 'react';
import { useUnsaved } from '@/core/view/unsaved';
import type { BusinessTripRow } from '@/storage/trips/trips';

/** The reasons that the user types for decisions on trips. They are kept when a list is loaded again. */
export function useReasons() {
  const [typed, setTyped] = useState<Record<string, string>>({});
  const isTyped = Object.values(typed).some(Boolean);
  useUnsaved(isTyped);
  return {
    isTyped,
    of: ({ idTrip }: BusinessTripRow) => typed[String(idTrip)],
    give: ({ idTrip }: BusinessTripRow, text: string) => setTyped((all) => ({ ...all, [String(idTrip)]: text })),
    forget: ({ idTrip }: BusinessTripRow) => setTyped(({ [String(idTrip)]: _, ...others }) => others),
  };
}
