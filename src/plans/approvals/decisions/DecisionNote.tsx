import { FormGroup } from '@/components/form/FormGroup';
import type { Flag } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';
import { mayWrite } from './kinds';

interface Props {
  /** Names the field, so that a check can lead the user to it. */
  name: string;
  title: string;
  note: string | null | undefined;
  lock: Flag | undefined;
  disabled: boolean;
  onChange: (note: string) => void;
}

/** The manager's note: a field, or plain text if it cannot be changed. */
export function DecisionNote({ name, title, note, lock, disabled, onChange }: Props) {
  if (!mayWrite(lock)) return !!note && <AppText>{`${title}: ${note}`}</AppText>;
  return (
    <FormGroup
      name={name}
      multiline
      editable={!disabled}
      placeholder={title}
      value={note ?? ''}
      handleChangeForm={onChange}
    />
  );
}
