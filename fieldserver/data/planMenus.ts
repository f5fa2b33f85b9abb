import type { Menu } from './menus.ts';

/** What everybody plans: the weeks, the dates and the months of the field, and the office. */
export const plans: Menu[] = [[680, 'Lịch văn phòng', 'Ca làm, tăng ca và nghỉ phép', 'planoffice', 'calendar-alt']];

/** What who leads others decides and looks up. */
export const plansToDecide: Menu[] = [
  [681, 'Xác nhận công văn phòng', 'Tăng ca, nghỉ phép, đi trễ, về sớm', 'confirmplanoffice', 'clipboard-check'],
];
