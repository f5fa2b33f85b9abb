import { nothing } from '@/components/calendar/selection';
import type { SellInOrder } from '@/storage/sellIn/orders';
import { daysOf, rowsOf } from './history';
import { asChosen, wholeMonths } from './period';

const order = (orderId: number, workDate: number, productName: string | null) =>
  ({ orderId, workDate, date: String(workDate), productName }) as SellInOrder;

test('opened days show their orders, and a search hides products that do not match', () => {
  const days = daysOf([
    order(1, 20270102, 'Tivi'),
    order(2, 20270102, 'Tủ lạnh'),
    order(3, 20270101, 'tivi'),
    order(4, 20261231, null),
  ]);
  const shown = (search: string, ...open: number[]) =>
    rowsOf(days, search, open).map((row) => ('order' in row ? row.order.orderId : row.day.date));
  expect(shown('', 1)).toEqual(['20270102', '20270101', 3, '20261231']);
  expect(shown('TIVI', 0, 1, 2)).toEqual(['20270102', 1, '20270101', 3]);
  expect(shown('tu lanh')).toEqual([]);
});

test('the history begins on the first day of a month, and the filter covers exactly the chosen days', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 9) });
  const period = (startDate: string, endDate = '') => ({ startDate, endDate });
  const asked = (of: typeof asChosen) =>
    [nothing, period('2027-03-15'), period('2027-03-20', '2027-05-05')].map((chosen) => {
      const { FromDate, ToDate } = of(chosen);
      return `${FromDate}-${ToDate}`;
    });
  expect(asked(wholeMonths)).toEqual(['20270301-20270301', '20270301-20270315', '20270301-20270505']);
  expect(asked(asChosen)).toEqual(['-', '20270315-', '20270320-20270505']);
  jest.useRealTimers();
});
