import { FormGroup } from '@/components/form/FormGroup';

interface Props {
  title: string;
  note: string;
  edit: (change: { note: string }) => void;
  isOpen: boolean;
}

/** The field for the reason of a request. */
export const RequestReason = ({ title, note, edit, isOpen }: Props) => (
  <FormGroup
    name="note"
    title={title}
    multiline
    editable={isOpen}
    useClearAndroid={false}
    value={note}
    handleChangeForm={(text) => edit({ note: text })}
  />
);
