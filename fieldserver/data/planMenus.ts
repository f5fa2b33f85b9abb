import type { Menu } from './menus.ts';

/** What everybody plans: the weeks, the dates and the months of the field, and the office. */
export const plans: Menu[] = [];

/** What who leads others decides and looks up. */
export const plansToDecide: Menu[] = [];
