/*
 * Shows a month calendar and hands the tapped day to onPick as the day of the order. The settings
 * give the calendar its earliest day, and one edition also answers a tap on a past day with a
 * warning instead of picking it.
 */
import { View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { dayMark } from '@/components/calendar/marks';
import { isOn } from '@/core/format/read';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { glnApp, ofEdition } from '@/editions/config';
import { space } from '@/Themes/tokens';
import type { PickerProps } from './choices';
import type { OrderSettings } from './order';

/**
 * The month lock wins over the lock of past days. If today is the 17th, the first gives the 1st of
 * this month, the second the 17th, and neither gives no limit.
 */
const firstDay = ({ isLockMonth, isLockPast }: OrderSettings) => {
  if (isOn(isLockMonth)) return `${todayText().slice(0, 7)}-01`;
  return isOn(isLockPast) ? todayText() : undefined;
};

/**
 * Comparing the days as text works because year, month and day stand in that order with fixed
 * widths.
 */
const isRefused = ofEdition({ [glnApp]: (day: string) => day < todayText() }, () => false);

/** The day of an order. */
export function DayPicker({ order, listReport, onPick }: PickerProps) {
  const colors = useColors();
  const pick = (day: string) =>
    isRefused(day) ? alertWarning('Bạn không được nhập dữ liệu ngày cũ') : onPick({ day });
  return (
    <View style={{ padding: space.l }}>
      <MonthCalendar marks={dayMark(order.day, colors)} minDate={firstDay(listReport)} onDay={pick} />
    </View>
  );
}
