import { formatNumber, isFloat } from '@/core/format/numbers';
import type { Cell } from '../../parts/FigureTable';
import { filledBy } from '../../parts/ProgressPercent';

/** What was reached of a target by day, week and month. The first row also has the texts that are shown only once. */
export interface TargetRowItem {
  title?: Cell;
  pageName?: string | null;
  titleC1?: Cell;
  titleC2?: Cell;
  titleC3?: Cell;
  titleRow?: Cell;
  actualByDay?: Cell;
  actualByWeek?: Cell;
  actualByMonth?: Cell;
  targetByDay?: Cell;
  targetByWeek?: Cell;
  targetByMonth?: Cell;
  unit1?: Cell;
  unit2?: Cell;
  unit3?: Cell;
  unit4?: Cell;
  unit5?: Cell;
  unit6?: Cell;
  isHideTarget?: Cell;
  /** JSON: stores without a sale. */
  listStoreInactive?: string | null;
}

interface Side {
  value: Cell;
  unit: Cell;
}

interface TargetCell {
  actual: Side;
  target: Side;
}

/** The three cells of a row. */
export const cellsOf = (row: TargetRowItem): [day: TargetCell, week: TargetCell, month: TargetCell] => [
  { actual: { value: row.actualByDay, unit: row.unit1 }, target: { value: row.targetByDay, unit: row.unit4 } },
  { actual: { value: row.actualByWeek, unit: row.unit2 }, target: { value: row.targetByWeek, unit: row.unit5 } },
  { actual: { value: row.actualByMonth, unit: row.unit3 }, target: { value: row.targetByMonth, unit: row.unit6 } },
];

/** Stands for no value, except by month. */
const none = '_';

const grouped = (value: Cell) => (isFloat(value) ? String(value) : formatNumber(value, ',') || '0');
const asSent = (value: Cell) => String(value || 0);

/** The text of a cell, such as "12,500/20,000". The figures of the month are not formatted. */
export function textOfCell({ actual, target }: TargetCell, isMonth: boolean, hidesTarget: boolean): string {
  const written = isMonth ? asSent : grouped;
  const reached = !isMonth && actual.value === none ? '' : written(actual.value);
  const wanted = hidesTarget ? '' : `/${written(target.value)}`;
  return `${reached}${actual.unit || ''}${wanted}${target.unit || ''}`;
}

const inFull = ({ value, unit }: Side) => (value === undefined ? Number.NaN : Number(value)) * (unit === 'B' ? 1e9 : 1);

/** How much of the cell the bar fills, in percent; undefined if no percentage can be calculated. */
export function filledCell({ actual, target }: TargetCell): number | undefined {
  const percent = ((inFull(actual) || 0) * 100) / inFull(target);
  return Number.isNaN(percent) ? undefined : filledBy(percent);
}

/** Whether the week has no value. The cells of the day and the week then have no background. */
export const hasNoWeek = ({ actualByWeek }: TargetRowItem) => actualByWeek === none;
