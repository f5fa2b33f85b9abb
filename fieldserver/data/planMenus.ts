import type { Menu } from './menus.ts';

/** What everybody plans: the weeks, the dates and the months of the field, and the office. */
export const plans: Menu[] = [
  [620, 'Lịch làm việc SR', 'Thêm, bỏ cửa hàng và xin phép', 'plansr', 'calendar-day'],
  [621, 'Lịch làm việc KWB', 'Cửa hàng của từng ngày', 'plankwbsr', 'calendar-week'],
  [622, 'Lịch ghé thăm cửa hàng', 'Tần suất và phép còn lại', 'plansrv2', 'calendar-check'],
];

/** What who leads others decides and looks up. */
export const plansToDecide: Menu[] = [
  [623, 'Lịch làm việc ASM', 'Cửa hàng của quản lí khu vực', 'planasm', 'calendar-day'],
  [624, 'Lịch làm việc MD', 'Cửa hàng của nhân viên trưng bày', 'planmd', 'calendar-day'],
  [625, 'Lịch làm việc trưởng nhóm', 'Cửa hàng theo ngày', 'planleader', 'calendar-day'],
];
