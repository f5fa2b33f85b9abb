import type { MonthChoice } from '@/components/calendar/monthChoice';
import { dataOrError } from '@/core/request/dataOf';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import type { Cell } from '../../parts/FigureTable';
import { listOf } from '../../parts/listOf';

/** A target and what was reached, with titles and units of the server. */
export interface TargetFigures {
  shopQuantity?: Cell;
  titleStore?: Cell;
  totalTarget?: Cell;
  titleTarget?: Cell;
  unitTarget?: Cell;
  totalActual?: Cell;
  titleActual?: Cell;
  unitActual?: Cell;
  totalPercent?: Cell;
  titlePercent?: Cell;
  unitPercent?: Cell;
}

export interface TargetTab {
  id: number;
  name: string;
  /** Which targets the tab shows. */
  typeData?: string | null;
}

export interface DealerTargetRow extends TargetFigures {
  /** The group, and its heading. */
  g1?: Cell;
  n1?: string | null;
  n2?: string | null;
  c1?: string | null;
  DealerId?: Cell;
  TotalStore?: Cell;
  titleEmployee?: Cell;
  TotalEmployee?: Cell;
  /** JSON: the details of the row. */
  DataById?: string | null;
}

export interface TargetDetailRow extends TargetFigures {
  n1?: string | null;
  c1?: string | null;
  s1?: string | null;
  EmployeeName?: string | null;
  EmployeeCode?: string | null;
}

interface TargetDashboardRecord extends TargetFigures {
  /** JSON: the tabs and the rows. */
  tabConfig?: string | null;
  dataById?: string | null;
}

export interface Targets {
  /** Of all rows together. */
  total?: TargetFigures;
  tabs: TargetTab[];
  rows: DealerTargetRow[];
}

/** The month and the tab that are shown; without a tab, the targets by dealer. */
export interface TargetsOf {
  month: MonthChoice;
  tab?: TargetTab;
}

export const detailsOf = ({ DataById }: DealerTargetRow) => listOf<TargetDetailRow>(DataById);

export async function loadTargets({ month: { year = 0, month = 0 }, tab }: TargetsOf): Promise<Targets | undefined> {
  const filter = { year, month, typeDashboard: tab?.typeData || 'SELLOUTTARGETBYDEALER' };
  const records = await dataOrError<TargetDashboardRecord[]>((onRows) =>
    DashboardAPI.DataDashboardByType(filter, onRows),
  );
  return records && targetsIn(records);
}

/** Undefined if the tabs or the rows cannot be read. */
export function targetsIn([total]: TargetDashboardRecord[]): Targets | undefined {
  const tabs = listOf<TargetTab>(total?.tabConfig);
  const rows = listOf<DealerTargetRow>(total?.dataById);
  return tabs && rows && { total, tabs: tabs.map((tab) => ({ ...tab, id: Number(tab.id) })), rows };
}

const isAbove0 = (value: Cell) => Number(value) > 0;

/** The figures to show, each with its title. Only values above 0 count. */
export function figuresOf(of: TargetFigures) {
  const figure = (title: Cell, value: Cell, unit: Cell = '') => ({
    title,
    value: isAbove0(value) ? `${value}${unit ?? ''}` : '',
  });
  const percent = of.totalActual ? of.totalPercent : 0;
  return {
    stores: figure(of.titleStore, of.shopQuantity),
    cards: [
      figure(of.titleTarget, of.totalTarget, of.unitTarget),
      figure(of.titleActual, of.totalActual, of.unitActual),
      figure(of.titlePercent, percent, of.unitPercent),
    ].filter(({ value }) => value),
  };
}
