import { useAppState } from '@/core/state/store';
import { useDraft } from '@/storage/drafts/useDraft';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { noteEntry } from '@/storage/visits/reportState';

/** The note of a report whose rows may all be empty. Every keystroke is saved. */
export function useReason() {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { value, write } = useDraft<{ note?: string }>(draftOfDay(visit, `NOTE${reportId}D`));
  const change = (note: string) => {
    void noteEntry({ ...visit, reportId });
    void write({ note });
  };
  return [value?.note ?? '', change] as const;
}
