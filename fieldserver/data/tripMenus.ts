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
];

/** What managers decide. */
export const tripsToDecide: Menu[] = [];
