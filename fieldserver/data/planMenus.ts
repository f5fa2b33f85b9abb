import type { Menu } from './menus.ts';

/** What everybody plans: the weeks, the dates and the months of the field, and the office. */
export const plans: Menu[] = [[660, 'Lịch làm việc tuần', 'Giờ làm tại từng cửa hàng', 'weeklyplan', 'calendar-week']];

/** What who leads others decides and looks up. */
export const plansToDecide: Menu[] = [
  [661, 'Xác nhận lịch làm việc tuần', 'Đề xuất của nhân viên', 'confirmplanweekly', 'clipboard-check'],
];
