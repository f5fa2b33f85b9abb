import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import type { Cell } from '../../parts/FigureTable';

/** A store of an employee. The rows of an employee follow one another. */
export interface ProgressReportRow {
  employeeId: number;
  employeeName?: string | null;
  employeeCode?: string | null;
  shopName?: string | null;
  titleTarget?: string | null;
  valueTarget?: Cell;
  /** The percentage of the target that has been reached. */
  tPercent?: Cell;
  /** JSON: the targets by category. */
  categoryTarget?: string | null;
  /** JSON: statistics, of which the first is shown. */
  productInfo?: string | null;
  /** JSON: what was sold, by category. */
  dataDetail?: string | null;
  tQuantityByDay?: Cell;
  tQuantityByShop?: Cell;
  tAmountByDay?: Cell;
  tAmountByShop?: Cell;
}

export interface ProgressAttendantRow {
  employeeId: number;
  groupName?: string | null;
  actual?: number | null;
  target?: number | null;
}

interface CategoryTarget {
  CategoryName?: string | null;
  Target?: Cell;
  Actual?: Cell;
  PercentValue?: Cell;
}

interface CategorySale {
  CategoryName?: string | null;
  /** The quantities of today and of the month. */
  TQuantityByDay?: Cell;
  TQuantityByCate?: Cell;
}

export interface Store {
  row: ProgressReportRow;
  targets: CategoryTarget[];
}

export interface EmployeeProgress {
  employeeId: number;
  employeeName?: string | null;
  employeeCode?: string | null;
  attendance?: ProgressAttendantRow;
  stores: Store[];
}

/** Groups the rows by employee. Employees with the same name are kept apart. */
export const progressOf = (
  rows: readonly ProgressReportRow[],
  attendances: readonly ProgressAttendantRow[],
): EmployeeProgress[] =>
  [...groupedBy(rows, 'employeeId')].map(([employeeId, own]) => ({
    employeeId,
    employeeName: own[0]?.employeeName,
    employeeCode: own[0]?.employeeCode,
    attendance: attendances.find((attendance) => attendance.employeeId === employeeId),
    stores: own.map((row) => ({ row, targets: listIn<CategoryTarget>(row.categoryTarget) ?? [] })),
  }));

/** A line of the list. Lines are small, so that a frame renders only the few that come into view. */
export type Line =
  | { kind: 'employee'; employee: EmployeeProgress }
  | { kind: 'targets' | 'sales'; cells: Cell[]; isHead?: boolean }
  | { kind: 'gap' }
  | { kind: 'store'; store: Store; isOpen: boolean }
  | { kind: 'synthesis'; info: DashboardItem };

function targetsOf({ targets }: Store): Line[] {
  if (!targets.length) return [];
  return [
    { kind: 'targets', isHead: true, cells: ['Ngành hàng', 'Target', 'Actual', '%'] },
    ...targets.map(({ CategoryName, Target, Actual, PercentValue }): Line => {
      const cells = [CategoryName, Target, Actual, PercentValue ?? 0];
      return { kind: 'targets', cells };
    }),
  ];
}

function detailsOf({ row }: Store): Line[] {
  const [info] = listIn<DashboardItem>(row.productInfo) ?? [];
  const categories = listIn<CategorySale>(row.dataDetail) ?? [];
  return [
    ...(info ? [{ kind: 'synthesis', info } as const] : []),
    { kind: 'sales', isHead: true, cells: ['Tiêu đề', 'Hôm nay', 'Tháng'] },
    ...[
      ['Total (Số lượng)', row.tQuantityByDay, row.tQuantityByShop],
      ['Total (Amount)', row.tAmountByDay, row.tAmountByShop],
      ...categories.map((category) => [category.CategoryName, category.TQuantityByDay, category.TQuantityByCate]),
    ].map((cells) => ({ kind: 'sales', cells }) as const),
  ];
}

/** What the list shows, with the details of the opened stores. */
export const linesOf = (employees: readonly EmployeeProgress[], opened: readonly Store[]): Line[] =>
  employees.flatMap((employee): Line[] => [
    { kind: 'employee', employee },
    ...employee.stores.flatMap((store, index): Line[] => {
      const isOpen = opened.includes(store);
      return [
        ...(index ? [{ kind: 'gap' } as const] : []),
        ...targetsOf(store),
        { kind: 'store', store, isOpen },
        ...(isOpen ? detailsOf(store) : []),
      ];
    }),
  ]);

/** Undefined without a target. */
export const attendancePercent = ({ actual, target }: ProgressAttendantRow) =>
  target ? Math.round(((actual ?? 0) / target) * 100) : undefined;
