import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { chooseDay } from '@/components/period/DaySheet';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { radius, space, touch } from '@/Themes/tokens';
import { Label } from './Label';
import type { InputProps } from './question';

/** A day, chosen on a sheet. */
export function DateInput({ question, isOpen, onAnswer }: InputProps<'date', string>) {
  const { label, isRequired, value, limit } = question;
  const colors = useColors();
  const choose = async () => {
    const day = await chooseDay({ day: value, ...limit, mayClear: !isRequired });
    if (day !== undefined) onAnswer(day);
  };
  return (
    <>
      <Label text={label} isRequired={isRequired} />
      <Pressable
        role="button"
        disabled={!isOpen}
        onPress={() => void choose()}
        style={({ pressed }) => [
          styles.field,
          { borderColor: colors.grayLight, backgroundColor: isOpen ? colors.light : colors.surface },
          pressed && { opacity: 0.5 },
        ]}
      >
        <Icon name="calendar-alt" size={18} color={colors.accent} />
        <AppText style={!value && { color: colors.hint }}>{value || 'Chọn ngày'}</AppText>
      </Pressable>
    </>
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
