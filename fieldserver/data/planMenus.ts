import type { Menu } from './menus.ts';

/** Limits whole days of annual leave to two a month. */
const yearlyLeave = { isCheckAl: 1, maxALMonth: 2 };

export const officeCalendar: Menu = [
  680,
  'Lịch văn phòng',
  'Ca làm, tăng ca và nghỉ phép',
  'planoffice',
  'calendar-alt',
];

/** The plans that everybody makes: by week, by date and by month, and the office calendar. */
export const plans: Menu[] = [
  [601, 'Lịch làm việc PG', 'Đăng ký ca và xin thay đổi', 'workingplanpg', 'calendar-week'],
  [602, 'Ca làm việc theo cửa hàng', 'Chọn ca và cửa hàng trong tuần', 'workingplankwb', 'calendar-plus'],
  [603, 'Lịch làm việc PC', 'Đổi ca trước ít nhất một ngày', 'workingplanpc', 'calendar-week', { minChangeDate: 1 }],
  [604, 'Ca làm việc và ngày phép', 'Số ngày phép có giới hạn', 'workingplanrules', 'calendar-check', yearlyLeave],
  [605, 'Lịch làm việc trong ngày', 'Làm việc, chuyển ca, đi trễ', 'workingplan', 'calendar-day'],
  [620, 'Lịch làm việc SR', 'Thêm, bỏ cửa hàng và xin phép', 'plansr', 'calendar-day'],
  [621, 'Lịch làm việc KWB', 'Cửa hàng của từng ngày', 'plankwbsr', 'calendar-week'],
  [622, 'Lịch ghé thăm cửa hàng', 'Tần suất và phép còn lại', 'plansrv2', 'calendar-check'],
  [660, 'Lịch làm việc tuần', 'Giờ làm tại từng cửa hàng', 'weeklyplan', 'calendar-week'],
  [670, 'Đăng ký lịch tháng', 'Cửa hàng và ngày nghỉ', 'monthlyplan', 'calendar-alt'],
  officeCalendar,
];

/** The plans that leaders decide on or look up. */
export const plansToDecide: Menu[] = [
  [623, 'Lịch làm việc ASM', 'Cửa hàng của quản lí khu vực', 'planasm', 'calendar-day'],
  [624, 'Lịch làm việc MD', 'Cửa hàng của nhân viên trưng bày', 'planmd', 'calendar-day'],
  [625, 'Lịch làm việc trưởng nhóm', 'Cửa hàng theo ngày', 'planleader', 'calendar-day'],
  [640, 'Duyệt yêu cầu của PG', 'Đổi ca, đi trễ, về sớm và chứng từ', 'confirmplanpg', 'clipboard-check'],
  [641, 'Duyệt lịch tuần của PG', 'Số yêu cầu của từng nhân viên', 'confirmplanpgweek', 'calendar-week'],
  [642, 'Duyệt lịch của SR', 'Nghỉ phép và cửa hàng', 'confirmplansr', 'clipboard-check'],
  [643, 'Duyệt đổi ca của SR', 'Nghỉ phép và cửa hàng', 'confirmplansrshift', 'exchange-alt'],
  [644, 'Duyệt lịch tuần của SR', 'Cả cửa hàng trong ngày', 'confirmplansrweek', 'calendar-week'],
  [645, 'Duyệt phép của SR', 'Phép tồn của từng nhân viên', 'confirmplanleavebalance', 'umbrella-beach'],
  [646, 'Lịch tuần của nhân viên', 'Theo từng nhóm', 'managerplan', 'users'],
  [647, 'Lịch sử xác nhận lịch', 'Những yêu cầu đã duyệt', 'historyconfirm', 'history'],
  [661, 'Xác nhận lịch làm việc tuần', 'Đề xuất của nhân viên', 'confirmplanweekly', 'clipboard-check'],
  [681, 'Xác nhận công văn phòng', 'Tăng ca, nghỉ phép, đi trễ, về sớm', 'confirmplanoffice', 'clipboard-check'],
];
