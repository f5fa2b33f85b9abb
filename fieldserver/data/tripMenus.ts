/*
 * Defines the menu entries for business trips as tuples, whose elements must keep the order that
 * `Menu` expects; the options at the end may be omitted.
 */
import type { Menu } from './menus.ts';

export const trips: Menu[] = [
  [
    801,
    'Công tác',
    'Đăng kí, kết quả và quyết toán',
    'HomeBusinessMenu',
    'suitcase-rolling',
    { dayCheck: 0, checkLimit: 1 },
  ],
  [802, 'Đề xuất công tác phí', 'Theo kế hoạch từng ngày', 'BussinessTrip', 'briefcase'],
];

/** What managers decide. */
export const tripsToDecide: Menu[] = [
  [811, 'Duyệt công tác', 'Kế hoạch và thực tế của nhân viên', 'ConfirmScheduleHome', 'clipboard-check'],
];
