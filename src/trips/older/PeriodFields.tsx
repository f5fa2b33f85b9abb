import { StyleSheet, View } from 'react-native';
import { RenderCalendar } from '@/components/calendar/RenderCalendar';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';
import { dayOf, type TripDays } from '../model/days';

const ends = [
  { end: 'fromDate', label: 'Từ ngày', refusal: 'ngày bắt đầu phải sau ngày kết thúc.' },
  { end: 'toDate', label: 'Đến ngày', refusal: 'ngày kết thúc phải trước ngày bắt đầu.' },
] as const;

interface Asked {
  days: TripDays;
  of: (typeof ends)[number];
}

/** Asks for the first or the last day of a period, until the two are in the right order. */
function EndSheet({ payload: { days, of }, close }: SheetProps<Asked, TripDays>) {
  const colors = useColors();
  const { fromDate, toDate } = days;
  const take = (day: string) => {
    const next = { fromDate, toDate, [of.end]: day.replaceAll('-', '') };
    if (Number(next.fromDate) > Number(next.toDate)) MessageInfo(of.refusal);
    else close(next);
  };
  return <RenderCalendar appcolor={colors} currentDate={new Date()} handleDisplay={take} />;
}

const chooseEnd = registerSheet('endOfPeriod', EndSheet);

interface Props {
  days: TripDays;
  onChange: (days: TripDays) => unknown;
}

/** The first and the last day, side by side. */
export const PeriodFields = ({ days, onChange }: Props) => (
  <View style={styles.ends}>
    {ends.map((of) => (
      <View key={of.end} style={styles.end}>
        <Labelled label={of.label}>
          <ChosenField
            label={of.label}
            text={dayOf(days[of.end]).format('YYYY-MM-DD')}
            hint=""
            isOpen
            onPress={async () => {
              const next = await chooseEnd({ days, of });
              if (next) onChange(next);
            }}
          />
        </Labelled>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', gap: space.m },
  end: { flex: 1 },
});
