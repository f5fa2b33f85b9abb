import { found, get, post } from '../../request.ts';
import { spanOf, visitsOf } from '../visits.ts';

const names = ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'];

/** Returns the days of a week from Monday on. `pageNum` is its distance in days from the week of `planDate`. */
const week = post<{ pageNum: number; planDate: string }>('dashboard/zephplanbyplan', 'twice', (call) => {
  const { body, employee } = call;
  const visitsOn = visitsOf(call, employee.employeeId);
  const asked = new Date(`${body.planDate}T00:00:00Z`);
  const monday = asked.getTime() / 86_400_000 + body.pageNum - ((asked.getUTCDay() + 6) % 7);
  return found(
    Array.from({ length: 7 }, (_, index) => {
      const date = new Date((monday + index) * 86_400_000).toISOString().slice(0, 10);
      const visits = visitsOn(Number(date.replaceAll('-', '')));
      const { begin, end } = spanOf(visits);
      return {
        dayName: names[(index + 1) % 7],
        date,
        target: index < 6 ? '2 CH' : null,
        l1: 'Vào',
        i: begin?.time ?? '-',
        l2: 'Ra',
        o: end?.time ?? '-',
        actual: visits.length ? `${visits.length}/2` : '-',
      };
    }),
  );
});

const top = get('dashboard/zephsummarytop', () =>
  found([
    {
      dashboardName: 'Sellout',
      v1: '1,250,000,000',
      l1: 'Chỉ tiêu',
      v2: '1,025,000,000',
      l2: 'Đã bán',
      cname: 'Doanh số tháng này',
    },
  ]),
);

export const weekRequests = [week, top];
