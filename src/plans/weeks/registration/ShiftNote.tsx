import { FormGroup } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';

interface NoteProps {
  name: 'notes' | 'noteLate' | 'noteEarlier';
  label: string;
  note: string | null;
  /** Marks the field as incomplete. */
  isMarked: boolean;
  isOpen?: boolean;
  onChange: (note: string) => void;
}

export function ShiftNote({ name, label, note, isMarked, isOpen = true, onChange }: NoteProps) {
  const { light, warning } = useColors();
  const color = isMarked ? readable(warning, light) : undefined;
  return (
    <FormGroup
      editable={isOpen}
      multiline
      name={name}
      label={label}
      iconName="sticky-note"
      iconColor={color}
      placeholder="Ghi chú... (tối thiểu 5 ký tự)"
      placeholderColor={color}
      value={note ?? ''}
      handleChangeForm={onChange}
      containerStyle={!!color && { borderColor: color }}
      inputStyle={!!color && { color }}
    />
  );
}
