import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { chooseDay } from '@/components/period/DaySheet';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { radius, space, touch } from '@/Themes/tokens';
import type { InputProps } from './question';

/** A day, chosen on a sheet. */
export function DateInput({ question, isOpen, onAnswer }: InputProps<'date', string>) {
  const { isRequired, value, limit } = question;
  const colors = useColors();
  const choose = async () => {
    const day = await chooseDay({ day: value, ...limit, mayClear: !isRequired });
    if (day !== undefined) onAnswer(day);
  };
  return (
    <Press
      disabled={!isOpen}
      onPress={choose}
      style={[styles.field, { borderColor: colors.grayLight, backgroundColor: isOpen ? colors.light : colors.surface }]}
    >
      <Icon name="calendar-alt" size={18} color={colors.accent} />
      <AppText style={!value && { color: colors.hint }}>{value || 'Chọn ngày'}</AppText>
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
});
