import { View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { periodMarks } from '@/components/calendar/marks';
import { nothing, type Selection, tapRange } from '@/components/calendar/selection';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

interface Props {
  selection: Selection;
  onChange: (selection: Selection) => void;
}

/** A calendar for a period, which may have no end yet. A second tap on the first day clears it. */
export function PeriodCalendar({ selection, onChange }: Props) {
  const colors = useColors();
  const { startDate, endDate } = selection;
  const tap = (day: string) => onChange(day === startDate && !endDate ? nothing : tapRange(selection, day).selection);
  return (
    <View style={{ paddingHorizontal: space.l }}>
      <MonthCalendar
        marks={startDate ? periodMarks(selection, colors) : {}}
        title={(month) => month.format('MM - YYYY')}
        onDay={tap}
      />
    </View>
  );
}
