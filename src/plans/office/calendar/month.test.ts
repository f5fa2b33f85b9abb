import type { OfficeDayCell } from '@/storage/plans/WorkingPlanAPI';
import { cellsOf, marksOf } from './month';

const day = (DayOfWeek: number, DayValue: number): OfficeDayCell => ({ DayOfWeek, DayValue, ShiftType: 'HC' });
const week = (...days: OfficeDayCell[]) => ({ dataWeek: JSON.stringify(days) });

test('days stand under their weekday, from Monday to Sunday', () => {
  const weeks = [week(day(0, 2), day(6, 1)), { dataWeek: null }, week(day(1, 10), day(1, 11), day(2, 0))];
  expect(cellsOf(weeks).map((cell) => cell?.DayValue)).toEqual([
    ...[undefined, undefined, undefined, undefined, undefined, 1, 2],
    ...Array(7).fill(undefined),
    ...[10, undefined, undefined, undefined, undefined, undefined, undefined],
  ]);
});

test('requests are marked in a fixed order, with their own label or the default one', () => {
  const marks = { statusEarlier: 'red', statusLate: '', labelLate: 'Trễ', statusOFF: 'info', labelOFF: 'AL' };
  expect(marksOf({ ...day(1, 1), ...marks })).toEqual([
    { color: 'info', text: 'AL' },
    { color: 'red', text: 'Về sớm' },
  ]);
});
