import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { radius, space, touch } from '@/Themes/tokens';

interface ShiftProps {
  /** The column that it holds: a refusal of that leads here. */
  name: 'shiftType' | 'shiftChange';
  shift: string | null;
  onPress: () => unknown;
}

/** Opens the shifts to choose from. */
export function ShiftField({ name, shift, onPress }: ShiftProps) {
  const { light, grayLight, hint } = useColors();
  const box = useRef<View>(null);
  const fault = useFaultMark(name, box);
  const press = () => {
    fault.end();
    return onPress();
  };
  return (
    <Press
      ref={box}
      onPress={press}
      style={[styles.field, { backgroundColor: light, borderColor: grayLight }, fault.edge]}
    >
      <Icon name="clock" size={15} />
      <AppText style={[styles.name, !shift && { color: hint }]}>{shift || 'Chọn ca làm việc'}</AppText>
      <Icon name="chevron-down" size={14} />
    </Press>
  );
}

interface NoteProps {
  name: 'notes' | 'noteLate' | 'noteEarlier';
  label: string;
  note: string | null;
  /** Something is missing in it. */
  isMarked: boolean;
  onChange: (note: string) => void;
}

export function NoteField({ name, label, note, isMarked, onChange }: NoteProps) {
  const { light, warning } = useColors();
  const color = isMarked ? readable(warning, light) : undefined;
  return (
    <FormGroup
      editable
      multiline
      name={name}
      label={label}
      iconName="sticky-note"
      iconColor={color}
      placeholder="Ghi chú... (tối thiểu 5 ký tự)"
      placeholderColor={color}
      value={note ?? ''}
      handleChangeForm={onChange}
      onClearTextAndroid={onChange}
      containerStyle={!!color && { borderColor: color }}
      inputStyle={!!color && { color }}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  name: { flex: 1 },
});
