import { chooseDay } from '@/components/period/DayWheelSheet';
import { ChosenField } from './ChosenField';
import type { InputProps } from './question';

export function DateInput({ question, isOpen, onAnswer }: InputProps<'date', string>) {
  const { isRequired, value, limit } = question;
  const choose = async () => {
    const day = await chooseDay({ day: value, ...limit, mayClear: !isRequired });
    if (day !== undefined) onAnswer(day);
  };
  return <ChosenField icon="calendar-alt" text={value} hint="Chọn ngày" isOpen={isOpen} onPress={choose} />;
}
