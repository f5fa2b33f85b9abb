import type { Menu } from './menus.ts';

/** What everybody plans: the weeks, the dates and the months of the field, and the office. */
export const plans: Menu[] = [[670, 'Đăng ký lịch tháng', 'Cửa hàng và ngày nghỉ', 'monthlyplan', 'calendar-alt']];

/** What who leads others decides and looks up. */
export const plansToDecide: Menu[] = [];
