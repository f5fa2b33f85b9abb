import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { useCentring } from '@/components/chips/useCentring';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { type MonthChoice, monthOf, toggleMonth, toggleYear } from './monthChoice';

interface Props {
  /** The choice to start with; without a year it is this month. */
  option: MonthChoice;
  /** Called with the whole choice after every tap. A second tap on a chip removes its year or month. */
  onYearMonth: (choice: MonthChoice) => void;
  // Accepted but ignored: all twelve months are always offered.
  numMonth?: unknown;
  contanerStyle?: unknown;
}

const months = Array.from({ length: 12 }, (_, index) => index + 1);

export function YearMonthSelected({ option, onYearMonth }: Props) {
  const colors = useColors();
  const [thisYear] = useState(() => new Date().getFullYear());
  const [choice, setChoice] = useState<MonthChoice>(() => (option.year ? option : monthOf(new Date())));
  const { row, onRowLayout, onItemLayout } = useCentring(option.year ?? thisYear);
  const choose = (next: MonthChoice) => {
    setChoice(next);
    onYearMonth(next);
  };
  return (
    <View style={[styles.panel, { backgroundColor: colors.light }]}>
      <ScrollView
        ref={row}
        horizontal
        onLayout={onRowLayout}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.years}
      >
        {[-3, -2, -1, 0, 1].map((offset) => {
          const year = thisYear + offset;
          const press = () => choose(toggleYear(choice, year));
          return (
            <Pill
              key={year}
              text={`Năm ${year}`}
              chosen={choice.year === year}
              onPress={press}
              onLayout={(event) => onItemLayout(year, event)}
            />
          );
        })}
      </ScrollView>
      <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
      <View style={styles.months}>
        {months.map((month) => {
          const press = () => choose(toggleMonth(choice, month));
          return (
            <Pill
              key={month}
              text={`Tháng ${month}`}
              chosen={choice.month === month}
              onPress={press}
              style={styles.month}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 180, paddingVertical: space.s, gap: space.m },
  years: { gap: space.s, paddingHorizontal: space.l },
  line: { height: StyleSheet.hairlineWidth },
  months: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s, paddingHorizontal: space.l },
  month: { flexGrow: 1, flexBasis: '30%' },
});
