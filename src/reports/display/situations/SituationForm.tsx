import { RecordPage } from '@/components/record/RecordPage';
import type { RecordForm } from '@/components/record/useRecordForm';
import { Questions } from '@/inputs/Questions';
import { SituationPhotos } from './SituationPhotos';
import { type Entry, fields, type Situations } from './useSituations';

interface Props {
  title: string | null | undefined;
  form: RecordForm<Entry>;
  situations: Situations;
}

/** What is wrong with a display, in three texts and two photos. */
export function SituationForm({ title, form, situations }: Props) {
  const { entry, edit, busy } = form;
  const questions = fields.map(({ name, label, placeholder }) => ({
    kind: 'text' as const,
    key: name,
    label,
    isRequired: true,
    placeholder,
    value: entry[name],
    isLong: true,
    write: (text: string) => ({ [name]: text }),
  }));
  return (
    <RecordPage form={form} title={title} header={{ iconLeft: 'times' }}>
      <Questions questions={questions} isOpen={!busy} onChange={edit} />
      <SituationPhotos guiId={entry.guiId} isOpen={!busy} {...situations} />
    </RecordPage>
  );
}
