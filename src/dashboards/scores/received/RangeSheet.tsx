import { StyleSheet, View } from 'react-native';
import { CalendarSelected } from '@/components/calendar/CalendarSelected';
import { FormGroup } from '@/components/form/FormGroup';
import type { Period } from '@/components/period/PeriodSheet';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { DateFromInt } from '@/core/format/dates';
import { space } from '@/Themes/tokens';

const shown = (day?: string) => DateFromInt(day?.replaceAll('-', ''));

function RangeSheet({ payload: range, close }: SheetProps<Period | undefined, Period>) {
  return (
    <View style={styles.sheet}>
      <FormGroup
        title="Từ ngày - Đến ngày"
        value={`${shown(range?.fromDate)} - ${shown(range?.toDate)}`}
        iconRight="calendar-alt"
      />
      <CalendarSelected onChangeData={(fromDate, toDate = fromDate) => close({ fromDate, toDate })} />
    </View>
  );
}

const show = registerSheet('sheetFilter', RangeSheet);

/** Asks for a first and a last day. Choosing the last day closes the sheet. */
export const chooseRange = (range: Period | undefined) => show(range);

const styles = StyleSheet.create({ sheet: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.l } });
