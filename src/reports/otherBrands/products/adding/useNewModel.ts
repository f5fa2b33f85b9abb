import { useDraft } from '@/storage/drafts/useDraft';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import type { ReportVisit } from '@/storage/send/sendReport';
import { blank, type NewModel } from './newModel';

/** The name of what a report has begun to add; of a brand where each has a form of its own. */
export const draftOf = (visit: ReportVisit, brandId?: number | null) =>
  draftOfDay(visit, `MODEL${visit.reportId}B${brandId ?? ''}D`);

/** The model that is being added: kept as it is typed, until the visit has it. */
export function useNewModel(draft: string) {
  const { value: model = blank, write, end } = useDraft<NewModel>(draft, { known: blank });
  return { model, change: (values: Partial<NewModel>) => void write(values), end: () => void end() };
}
