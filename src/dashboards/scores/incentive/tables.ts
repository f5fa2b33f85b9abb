import { formatNumber } from '@/core/format/numbers';
import { jsonIn, listIn, recordIn } from '@/core/format/read';
import type { Cell } from '../../parts/FigureTable';

/** The days worked and the pay for them. */
export interface WorkingDay {
  title: string | null;
  min: Cell;
  actual: Cell;
  max: Cell;
  amount: Cell;
}

export interface SalesBonus {
  kpi: string | null;
  target: Cell;
  actual: Cell;
  percent: Cell;
  reward: Cell;
  additional: Cell;
}

export interface QuantityBonus {
  kpi: string | null;
  quantity: Cell;
  incentive: Cell;
}

export interface RankBonus {
  kpi: string | null;
  top: Cell;
  group: string | null;
  reward: Cell;
  percent: Cell;
}

export interface ChartBonus {
  title: string | null;
  chartName: string | null;
  amountIncentive: Cell;
  color: string | null;
}

/** A month for which the server has data. */
export interface IncentiveMonth {
  name: string | null;
  /** JSON that is sent back unchanged. */
  jsonCalendar: string | null;
}

/** An employee in a store. `mainGroup` says which other members the row has, and what they mean. */
export interface IncentiveEmployeeRow {
  employeeId: number | string;
  employeeName: string | null;
  employeeCode: string | null;
  pG_Type: string | null;
  shopId: number | string;
  shopName: string | null;
  shopCode: string | null;
  isFinal: Cell;
  mainGroup: string | null;
}

/** Names the lists of a reply by what they contain. */
export const incentiveOf = (data: Record<string, unknown>) => {
  const rows = <Row>(name: string) => listIn<Row>(data[name]) ?? [];
  return {
    KPI1: rows<SalesBonus>('table'),
    KPI2: rows<QuantityBonus>('table1'),
    KPI3: rows<RankBonus>('table2'),
    months: rows<IncentiveMonth>('table3'),
    workingDays: rows<WorkingDay>('table4'),
    KPI4: rows<ChartBonus>('table5'),
    KPI5: rows<IncentiveEmployeeRow>('table6'),
  };
};

export function monthTitle(jsonCalendar: string): string {
  const { month, year } = recordIn(jsonCalendar) ?? {};
  return `Tháng ${month}-${year}`;
}

/** Formats an amount, which may be negative; "" for 0 and for no value. */
export const money = (value: Cell) => formatNumber(value, ',');

/** How much of the bar the days fill, in whole per cent. */
export function filledPart({ actual, max }: Pick<WorkingDay, 'actual' | 'max'>): number {
  const part = Math.trunc((Number(actual) / Number(max)) * 100);
  return Number.isFinite(part) ? Math.min(100, Math.max(0, part)) : 0;
}

/** The title of a figure, the member that holds it, and the members that hold its details (`group`). */
export interface IncentiveMainTile {
  title: string | null;
  fieldMain: string;
  group?: unknown;
}

const textsIn = (value: unknown): string[] => {
  const list = jsonIn(value);
  return Array.isArray(list) ? list.map((text) => String(text ?? '')) : [];
};

const figureIn = (row: object, name: string) => (row as Record<string, Cell>)[name];

export const tilesOf = (row: IncentiveEmployeeRow) =>
  (listIn<IncentiveMainTile>(row.mainGroup) ?? []).map(({ title, fieldMain, group }) => {
    const value = figureIn(row, fieldMain);
    const isNone = value === '' || (value !== null && Number(value) === 0);
    return { title, text: isNone ? '0' : money(value), names: textsIn(group) };
  });

export interface DetailGroup {
  name: string;
  title: string;
  color?: string;
  figures: { label: string; text: string }[];
}

function shownFigure(value: Cell): string {
  if (Number(value) > 0) return money(value);
  return (typeof value === 'string' && value) || '-';
}

/** The groups behind a tile. One without any figure is left out. */
export const detailsOf = (row: IncentiveEmployeeRow, names: readonly string[]): DetailGroup[] =>
  names.flatMap((name) => {
    const group = recordIn(figureIn(row, name)) ?? {};
    const fields = textsIn(group.itemField);
    if (fields.every((field) => (figureIn(row, field) ?? null) === null)) return [];
    const figures = textsIn(group.titleItem).map((label, index) => ({
      label,
      text: shownFigure(figureIn(row, fields[index] ?? '')),
    }));
    const { titleGroup, color } = group as { titleGroup?: string; color?: string };
    return [{ name, title: titleGroup ?? '', color: color || undefined, figures }];
  });
