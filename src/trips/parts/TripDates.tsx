import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { phrase } from '@/core/format/text';
import { alertWarning } from '@/core/overlay/dialogs';
import { ChosenField } from '@/inputs/ChosenField';
import { space } from '@/Themes/tokens';
import { monthOf, type TripDays } from '../model/days';
import type { Trip } from '../model/trip';
import { chooseDays } from './chooseDays';

interface Props {
  trip: Trip;
  /** The days can't be changed. */
  isFixed?: boolean;
  /** The server already has the trip, so it must stay in its month. */
  isChange: boolean;
  /** The trip must end in the month in which it begins. */
  isLockOutMonth: boolean;
  onChange: (days: TripDays) => unknown;
}

/** The field for the days of a trip. */
export function TripDates({ trip, isFixed = false, isChange, isLockOutMonth, onChange }: Props) {
  const { fromDate = '', toDate = '', dayAndNight = '' } = trip;
  const choose = async () => {
    const days = await chooseDays({ fromDate, toDate }, { lockOutMonth: isLockOutMonth });
    if (!days) return;
    if (isChange && monthOf(days.fromDate) !== monthOf(fromDate)) {
      return alertWarning('Bạn không được cập nhật ngày qua tháng khác');
    }
    await onChange(days);
  };
  const title = `Ngày đi công tác ${dayAndNight}`;
  return (
    <View style={styles.field}>
      <FieldHead title={title} />
      <ChosenField
        label={title}
        icon="calendar-alt"
        text={phrase`${trip.dateFilterFrom} - ${trip.dateFilterTo}`}
        hint="Chọn ngày"
        isOpen={!isFixed}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: space.xs } });
