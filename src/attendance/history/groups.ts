import { groupedBy } from '@/core/format/lists';
import type { History, HistoryRow } from './history';

/** How the rows are grouped, and which columns name a group and the rows in it. */
export const modes = {
  STORE: {
    by: 'shopId',
    label: 'shopName',
    rowLabel: 'employeeName',
    heading: 'Cửa hàng: ',
    /** The column that identifies the rows of a choice. */
    key: 'shopName',
    choice: 'Danh sách cửa hàng',
  },
  EMPLOYEE: {
    by: 'employeeId',
    label: 'employeeName',
    rowLabel: 'shopName',
    heading: 'Nhân viên: ',
    key: 'employeeCode',
    choice: 'Danh sách nhân viên',
  },
} as const;
export type Mode = keyof typeof modes;

/** A row with its number in its group, from 1. */
export type NumberedRow = HistoryRow & { number: number };

const withPhotos = (rows: HistoryRow[]) => rows.filter(({ photos }) => photos.length).length;

/**
 * Groups the rows. The group with the most rows that have photos comes first, and in a group the row with the most
 * photos.
 */
export function groupsOf(rows: readonly HistoryRow[], mode: Mode): NumberedRow[][] {
  const { by } = modes[mode];
  const sorted = [...rows].sort((one, other) => Number(other[by]) - Number(one[by]));
  return [...groupedBy(sorted, by).values()]
    .sort((one, other) => withPhotos(other) - withPhotos(one))
    .map((group) =>
      [...group]
        .sort((one, other) => other.photos.length - one.photos.length)
        .map((row, index) => ({ ...row, number: index + 1 })),
    );
}

/** An entry of the chooser. */
export interface Choice {
  name: string | null;
  /** The text that the search looks through. */
  searched: string | null;
  /** The value that the rows of this choice have in common. */
  key: string | null;
}

/** The employees or stores to which the list can be narrowed. */
export function choicesOf({ rows, employees }: History, mode: Mode): Choice[] {
  if (mode === 'EMPLOYEE') {
    return employees.map(({ name, employeeName, employeeCode }) => ({
      name,
      searched: employeeName,
      key: employeeCode,
    }));
  }
  return groupsOf(rows, mode).flatMap(([store]) =>
    store ? [{ name: store.shopName, searched: store.shopName, key: store.shopName }] : [],
  );
}
