import { groupedBy } from '@/core/format/lists';
import type { History, HistoryRow } from './history';

/** By what the rows are grouped, and what is said of a group and of a row in it. */
export const modes = {
  STORE: {
    by: 'shopId',
    label: 'shopName',
    rowLabel: 'employeeName',
    heading: 'Cửa hàng: ',
    /** What tells the rows of a choice. */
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

/** A row with its place in its group, from 1 on. */
export type NumberedRow = HistoryRow & { number: number };

const withPhotos = (rows: HistoryRow[]) => rows.filter(({ photos }) => photos.length).length;

/** The rows group by group: where most have photos comes first, and in a group the row with the most. */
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
  /** What the search finds. */
  searched: string | null;
  /** Of the rows that it stands for. */
  key: string | null;
}

/** What the list can be narrowed to. */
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
