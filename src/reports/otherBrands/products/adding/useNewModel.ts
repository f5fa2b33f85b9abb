import { useDraft } from '@/storage/drafts/useDraft';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import type { ReportVisit } from '@/storage/send/sendReport';
import { blank, type NewModel } from './newModel';

/** The name of the draft for a new model. Where each brand has its own form, `brandId` tells the drafts apart. */
export const draftOf = (visit: ReportVisit, brandId?: number | null) =>
  draftOfDay(visit, `MODEL${visit.reportId}B${brandId ?? ''}D`);

/** The model that the user is adding. It is a draft until the visit has it. */
export function useNewModel(draft: string) {
  const { value: model = blank, write, end } = useDraft<NewModel>(draft, { known: blank });
  return { model, change: (values: Partial<NewModel>) => void write(values), end: () => void end() };
}
