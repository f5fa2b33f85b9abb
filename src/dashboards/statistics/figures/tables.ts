import { isOn } from '@/core/format/read';
import { _competitorName } from '@/editions/config';
import type { Cell, Column, Figures } from '../../parts/FigureTable';

/** How the figures of a statistic are arranged in a table. */
export interface TableKind<Row> {
  /** Shown when there are no rows. */
  empty: string;
  /** Returns the columns, which depend on settings in the first row. */
  form: (first: Row) => Figures<Row>;
}

/** A period, or a kind of goods in it. */
export interface TargetRow {
  RTime?: Cell;
  Target?: Cell;
  Actual?: Cell;
  Sell?: Cell;
  Percent?: Cell;
  RGroup?: Cell;
  totalTargetByCate?: Cell;
  totalActualByCate?: Cell;
  totalSellByCate?: Cell;
  totalPercentByCate?: Cell;
  /** 1: the rows are in groups. */
  isShowSubCate?: Cell;
  /** For rows in groups: 1 shows the target. `isShowHaveSellout` does the same for what was sold. */
  isShowhaveTarget?: Cell;
  isShowHaveSellout?: Cell;
}

type TargetColumn = Column<TargetRow>;
const period: TargetColumn = { field: 'RTime', share: 1.5 };
const target: TargetColumn = { field: 'Target', total: 'totalTargetByCate', title: 'Chỉ tiêu' };
const actual: TargetColumn = { field: 'Actual', total: 'totalActualByCate', title: 'Thực tế' };
const sold: TargetColumn = { field: 'Sell', total: 'totalSellByCate', title: 'Đã bán' };
const percent: TargetColumn = { field: 'Percent', total: 'totalPercentByCate', title: 'Tỷ lệ (%)' };
const group = { by: 'RGroup' } as const;

const noSales = 'Chưa có dữ liệu doanh số';
const noReport = 'Chưa có dữ liệu báo cáo trưng bày';

const periods = (targetTitle: string, actualTitle: string): Figures<TargetRow> => ({
  columns: [period, { ...target, title: targetTitle }, { ...actual, title: actualTitle }, percent],
});

export const sales: TableKind<TargetRow> = { empty: noSales, form: () => periods('Chỉ tiêu', 'Đã đạt') };

const orZero = (value: Cell) => value || 0;

export const salesByGroup: TableKind<TargetRow> = {
  empty: noSales,
  form: (first) =>
    isOn(first.isShowSubCate)
      ? { columns: [period, { ...target, write: orZero }, { ...actual, write: orZero }, percent], group }
      : sales.form(first),
};

export const outOfStock: TableKind<TargetRow> = { empty: noSales, form: () => periods('Tổng', 'SL') };

export const displays: TableKind<TargetRow> = {
  empty: noReport,
  form: (first) => {
    if (!isOn(first.isShowSubCate)) return periods('Chỉ tiêu', 'Thực tế');
    const hasTarget = isOn(first.isShowhaveTarget);
    return {
      columns: [
        period,
        hasTarget ? target : {},
        actual,
        ...(isOn(first.isShowHaveSellout) ? [sold] : []),
        ...(hasTarget ? [percent] : []),
      ],
      group,
    };
  },
};

export const stockTargets: TableKind<TargetRow> = {
  empty: noReport,
  form: (first) => {
    if (!isOn(first.isShowSubCate)) return periods('Chỉ tiêu', 'Thực tế');
    return {
      columns: isOn(first.isShowhaveTarget) ? [period, target, actual, percent] : [period, {}, actual, {}],
      group,
    };
  },
};

const counts: Figures<TargetRow> = { columns: [{ field: 'RTime' }, { field: 'Actual', title: 'Thực tế' }] };

export const promotions: TableKind<TargetRow> = { empty: noReport, form: () => counts };
export const issues: TableKind<TargetRow> = { empty: 'Chưa có dữ liệu báo cáo vấn đề', form: () => counts };

/** The displays of the own brand (`H`), compared with those of the other brands (`C`). */
interface BrandRow extends TargetRow {
  /** 1: the figures are grouped by category. */
  isMarketShare?: Cell;
  CategoryId?: Cell;
  CategoryName?: string | null;
  SubCatName?: string | null;
  TotalH?: Cell;
  TotalC?: Cell;
  MarketShare?: Cell;
  TotalHByCate?: Cell;
  TotalCByCate?: Cell;
  TotalPercentByCate?: Cell;
}

const share = (value: Cell) => `${value ?? ''}%`;

export const otherBrands: TableKind<BrandRow> = {
  empty: noReport,
  form: (first) =>
    isOn(first.isMarketShare)
      ? {
          columns: [
            { field: 'SubCatName', share: 2 },
            { field: 'TotalH', total: 'TotalHByCate', title: _competitorName },
            { field: 'TotalC', total: 'TotalCByCate', title: 'Đối thủ' },
            { field: 'MarketShare', total: 'TotalPercentByCate', title: 'Thị phần', write: share },
          ],
          group: {
            by: 'CategoryId',
            title: ({ CategoryId, CategoryName, SubCatName }) =>
              CategoryId === undefined || SubCatName === null ? '' : (CategoryName ?? ''),
          },
          isShaded: true,
        }
      : counts,
};
