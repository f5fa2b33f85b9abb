import { useDraft } from '@/storage/drafts/useDraft';
import { nameOf, type ReportOfDay } from '@/storage/send/underway';

/** The text for the next photo of a report, saved as a draft. Undefined until the user types one. */
export function usePhotoNote(report: ReportOfDay) {
  const { value, now, write, end } = useDraft<{ text?: string }>(`PHOTONOTE ${nameOf(report)}`);
  return {
    text: value?.text,
    write: (text: string) => void write({ text }),
    /** The photo with this text is taken. What was typed meanwhile is for the next one. */
    end: async (taken?: string) => {
      if (now()?.text === taken) await end();
    },
  };
}
