import { RecordPage } from '@/components/record/RecordPage';
import type { RecordForm } from '@/components/record/useRecordForm';
import { Questions } from '@/inputs/Questions';
import type { Choices } from './choices';
import type { Catalogue, Entry } from './entry';
import { questionsOf } from './questions';

interface Props {
  title: string | null | undefined;
  form: RecordForm<Entry>;
  data: Catalogue;
  choices: Choices;
  closedModal: () => void;
}

/** The form for all items of a type. Answers that are not saved yet stay in its draft. */
export function AccessoriesModal({ title, form, data, choices, closedModal }: Props) {
  const { entry, now, edit, busy } = form;
  return (
    <RecordPage form={{ ...form, leave: async () => closedModal() }} title={title} header={{ iconLeft: 'times' }}>
      <Questions questions={questionsOf(entry, data, choices)} isOpen={!busy} onChange={(step) => edit(step(now()))} />
    </RecordPage>
  );
}
