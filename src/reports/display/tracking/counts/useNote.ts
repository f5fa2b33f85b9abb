import { recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { noteEntry } from '@/storage/visits/reportState';

/** The note of a report whose rows may all be empty: kept with every keystroke. */
export function useNote() {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const name = draftOfDay(visit, `NOTE${reportId}D`);
  const { data = '', change } = useLoaded(async () => recordIn<{ note: string }>(await readDraft(name))?.note ?? '');
  const write = (note: string) => {
    change(() => note);
    void noteEntry({ ...visit, reportId });
    void writeDraft(name, { note });
  };
  return [data, write] as const;
}
