import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

interface Payload {
  title: string;
  /** "YYYY-MM-DD", as all days here. */
  day: string;
  /** Why a day can't be chosen. */
  faultOf?: (day: string) => string | undefined;
}

function CalendarDay({ payload: { title, day, faultOf }, close }: SheetProps<Payload, string>) {
  const { primary, white } = useColors();
  const pick = (picked: string) => {
    const fault = faultOf?.(picked);
    if (fault) ToastError(fault, 'Thông báo', 'top');
    else close(picked);
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <MonthCalendar
        marks={{ [day]: { startingDay: true, endingDay: true, color: primary, textColor: white } }}
        opensOn={day}
        title={(month) => month.format('MM - YYYY')}
        onDay={pick}
      />
      <Button kind="plain" title="ĐÓNG" onPress={() => close()} />
    </View>
  );
}

/**
 * Asks for a day on a calendar. The first valid tap closes the sheet. Undefined if the user closes it without a day.
 */
export const pickDay = registerSheet('calendarDay', CalendarDay);

const styles = StyleSheet.create({ sheet: { padding: space.l, paddingTop: 0, gap: space.s } });
