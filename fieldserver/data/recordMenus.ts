import type { Menu } from './menus.ts';

/** Everybody's own records, and the library. */
export const records: Menu[] = [];

/** Those of the employees whom somebody leads. */
export const recordsOfOthers: Menu[] = [];

/** Training and coaching at a store. */
export const storeRecords: Menu[] = [];
