import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { space } from '@/Themes/tokens';
import { dayText } from './days';
import { calendarTexts } from './texts';
import { Wheel } from './Wheel';

interface Props {
  /** "YYYY-MM-DD". */
  day: string;
  onChange: (day: string) => void;
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

/** Day, month and year side by side. */
export function DateWheel({ day, onChange }: Props) {
  const date = dayjs(day);
  const [years] = useState(() => numbers(date.year() - 60, date.year() + 10));
  // The chosen day of the month, so that the 31st comes back when the user turns past a shorter month.
  const [wanted, setWanted] = useState(date.date());
  const turn = (year: number, month: number, number: number) => {
    const first = dayjs(new Date(year, month, 1));
    onChange(dayText(first.date(Math.min(number, first.daysInMonth()))));
  };
  return (
    <View style={styles.wheels}>
      <Wheel
        label="Ngày"
        items={numbers(1, date.daysInMonth())}
        index={date.date() - 1}
        onChange={(index) => {
          setWanted(index + 1);
          turn(date.year(), date.month(), index + 1);
        }}
      />
      <Wheel
        label="Tháng"
        items={calendarTexts.monthNames}
        index={date.month()}
        onChange={(index) => turn(date.year(), index, wanted)}
      />
      <Wheel
        label="Năm"
        items={years}
        index={years.indexOf(String(date.year()))}
        onChange={(index) => turn(Number(years[index]), date.month(), wanted)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: space.s },
});
