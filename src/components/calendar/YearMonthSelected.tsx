import { useState } from 'react';
import { type LayoutChangeEvent, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCentring } from '@/components/chips/useCentring';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type MonthChoice, monthOf, toggleMonth, toggleYear } from './monthChoice';

interface Props {
  /** The choice to start with; without a year it is this month. */
  option: MonthChoice;
  /** Receives the whole choice after every tap; a second tap on a chip takes its part away. */
  onYearMonth: (choice: MonthChoice) => void;
  // Callers pass these; all twelve months are always offered.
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
        contentContainerStyle={styles.years}
      >
        {[-3, -2, -1, 0, 1].map((offset) => {
          const year = thisYear + offset;
          const press = () => choose(toggleYear(choice, year));
          return (
            <Chip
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
          return <Chip key={month} text={`Tháng ${month}`} chosen={choice.month === month} onPress={press} inGrid />;
        })}
      </View>
    </View>
  );
}

interface ChipProps {
  text: string;
  chosen: boolean;
  inGrid?: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function Chip({ text, chosen, inGrid, onPress, onLayout }: ChipProps) {
  const colors = useColors();
  // Large letters leave room for three months in a row.
  const basis = useWindowDimensions().fontScale > 1.1 ? '30%' : '22%';
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      onLayout={onLayout}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        inGrid && [styles.inGrid, { flexBasis: basis }],
        { backgroundColor: chosen ? colors.primary : colors.surface },
        pressed && { opacity: 0.6 },
      ]}
    >
      <AppText style={[styles.text, chosen && { color: colors.white, fontWeight: '700' }]}>{text}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 180, paddingVertical: space.s, gap: space.m },
  years: { gap: space.s, paddingHorizontal: space.l },
  line: { height: StyleSheet.hairlineWidth },
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, paddingHorizontal: space.l },
  chip: {
    minHeight: touch,
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  inGrid: { flexGrow: 1, paddingHorizontal: space.xs },
  text: { fontSize: font.small },
});
