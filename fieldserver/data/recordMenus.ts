import type { Menu } from './menus.ts';

/** Everybody's own records, and the library. */
export const records: Menu[] = [
  [701, 'Thông tin nhân viên', 'Hồ sơ và giấy tờ của tôi', 'Profile', 'id-card'],
  [702, 'Thông tin liên hệ', 'Người hỗ trợ tôi', 'supportinfo', 'headset'],
];

/** Those of the employees whom somebody leads. */
export const recordsOfOthers: Menu[] = [];

/** Training and coaching at a store. */
export const storeRecords: Menu[] = [];
