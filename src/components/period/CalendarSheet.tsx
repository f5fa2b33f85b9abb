import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { SheetBody } from './SheetBody';

interface Payload {
  day: string;
  onPick?: (day: string) => void;
}

function CalendarSheet({ payload, close }: SheetProps<Payload, string>) {
  const { primary, white } = useColors();
  const [picked, setPicked] = useState<string>();
  const mark = { startingDay: true, endingDay: true, color: primary, textColor: white };
  const pick = (day: string) => {
    setPicked(day);
    payload.onPick?.(day);
  };
  return (
    <SheetBody title="Chọn ngày" apply="Tìm kiếm" onApply={() => close(picked ?? payload.day)}>
      <View style={styles.calendar}>
        <MonthCalendar
          marks={{ [picked ?? todayText()]: mark }}
          opensOn={payload.day}
          maxDate={todayText()}
          title={(month) => month.format('MM - YYYY')}
          onDay={pick}
        />
      </View>
    </SheetBody>
  );
}

const show = registerSheet('calendar', CalendarSheet);

/**
 * Asks for a day up to today. Days are "YYYY-MM-DD". `onPick` is called at every tap, for example to update a title.
 */
export const chooseOnCalendar = (day: string, onPick?: Payload['onPick']) => show({ day, onPick });

const styles = StyleSheet.create({ calendar: { paddingHorizontal: space.l } });
