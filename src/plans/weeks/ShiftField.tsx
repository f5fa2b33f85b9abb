import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  /** The column that it holds: a refusal of that leads here. */
  name: 'shiftType' | 'shiftChange';
  shift: string | null | undefined;
  /** Stands there until one is chosen. */
  placeholder?: string;
  disabled?: boolean;
  onPress: () => unknown;
}

/** Opens the shifts to choose from. */
export function ShiftField({ name, shift, placeholder = 'Chọn ca làm việc', disabled, onPress }: Props) {
  const { light, surface, grayLight, hint } = useColors();
  const box = useRef<View>(null);
  const fault = useFaultMark(name, box);
  const press = () => {
    fault.end();
    return onPress();
  };
  return (
    <Press
      ref={box}
      disabled={disabled}
      onPress={press}
      style={[styles.field, { backgroundColor: disabled ? surface : light, borderColor: grayLight }, fault.edge]}
    >
      <Icon name="clock" size={15} />
      <AppText style={[styles.name, !shift && { color: hint }]}>{shift || placeholder}</AppText>
      {!disabled && <Icon name="chevron-down" size={14} />}
    </Press>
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
