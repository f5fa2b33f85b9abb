import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { periodMarks } from '@/components/calendar/marks';
import { FieldHead } from '@/components/form/FieldHead';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { ChosenField } from '@/inputs/ChosenField';
import { space } from '@/Themes/tokens';
import { dayOf, shownDay, type TripDay } from '../../model/days';
import { isInTrip } from '../points';
import type { PointProps } from './PointCard';

const asText = (day: TripDay | null | undefined) => (day ? dayOf(day).format('YYYY-MM-DD') : '');

/** The day on which a point is reached, chosen among those of the trip. */
export function ArrivalDay({ point, points }: PointProps) {
  const colors = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const { fromDate, toDate } = points.trip;
  const [first, last, chosen] = [fromDate, toDate, point.arrivedDay].map(asText) as [string, string, string];
  const marks = periodMarks({ startDate: first, endDate: last }, colors);
  const { success, white } = colors;

  const choose = (text: string) => {
    const arrivedDay = text.replaceAll('-', '');
    if (!isInTrip(arrivedDay, points.trip)) {
      const days = `${shownDay(fromDate)} - ${shownDay(toDate)}`;
      return alertWarning(`Ngày đến phải nằm trong khoảng ngày đi và ngày về của chuyến công tác (${days})`);
    }
    points.change(point.id, (now) => ({ ...now, arrivedDay }));
    setIsOpen(false);
  };
  const title = 'Ngày đến địa điểm công tác';
  return (
    <View style={styles.field}>
      <FieldHead title={title} icon="calendar-alt" isRequire />
      <ChosenField
        label={title}
        text={shownDay(point.arrivedDay)}
        hint="Chọn ngày"
        isOpen
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <MonthCalendar
          opensOn={chosen || first}
          marks={{
            ...marks,
            ...(chosen && { [chosen]: { startingDay: true, endingDay: true, color: success, textColor: white } }),
          }}
          onDay={choose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: space.xs } });
