import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { Capitalize } from '@/core/format/text';
import type { Cell } from '../../parts/FigureTable';
import { listOf } from '../../parts/listOf';

/** How far somebody has travelled between stores. */
export interface RoutingSummary {
  titleChart?: Cell;
  aValue?: Cell;
  aLable?: Cell;
  tValue?: Cell;
  tLable?: Cell;
  pValue?: Cell;
  pLable?: Cell;
  /** JSON: the latest days. */
  moreData?: unknown;
}

/** A day of travel between stores. */
export interface RoutingDay {
  workDate?: Cell;
  startWork?: string | null;
  shopActual?: Cell;
  shopPlan?: Cell;
  distance?: Cell;
  /** The visits, as a list or as its JSON text. */
  details?: unknown;
  /** JSON: the legs of the route between the visits. */
  routeInfo?: unknown;
  /** JSON, only on the first day of a month: the totals of the month. */
  total?: unknown;
}

export interface RoutingVisit {
  ShopCode?: Cell;
  ShopName?: Cell;
  Address?: Cell;
  Photo?: string | null;
  AttendantTime?: Cell;
  TotalTime?: Cell;
  ReportList?: Cell;
}

interface Measure {
  text?: Cell;
  value?: Cell;
}

export interface RoutingLeg {
  Start_Address?: Cell;
  End_Address?: Cell;
  Distance?: Measure | null;
  Duration?: Measure | null;
}

export interface RoutingMonthTotal {
  TotalDistance?: Cell;
  TotalShopPlan?: Cell;
  TotalShopActual?: Cell;
  /** 0 to 1. */
  PercentValue?: Cell;
  PercentPlan?: Cell;
}

/** The row of a reply for "ROUTING". */
export interface RoutingRow {
  chartName?: Cell;
  /** JSON: a list with the summary. */
  chartData?: unknown;
}

export const summaryIn = (rows: readonly RoutingRow[] | undefined) => listIn<RoutingSummary>(rows?.[0]?.chartData)?.[0];

export const daysIn = (summary: RoutingSummary | undefined) => listIn<RoutingDay>(summary?.moreData) ?? [];

/**
 * Reads the data of a card. A reply without a row empties the card. Undefined if the reply cannot be read, which leaves
 * the card as it is.
 */
export function routeIn(rows: readonly RoutingRow[] | undefined) {
  const { chartName, chartData } = rows?.[0] ?? {};
  const summaries = listOf<RoutingSummary>(chartData);
  const summary = summaries?.[0];
  const days = listOf<RoutingDay>(summary?.moreData);
  return summaries && days && { chartName, summary, days };
}

/** The travel time in seconds. */
export const travelTime = (legs: readonly RoutingLeg[]) =>
  legs.reduce((sum, { Duration }) => sum + (Number(Duration?.value) || 0), 0);

/** "Thứ hai, ngày 6" */
export function weekdayOf({ startWork, workDate }: RoutingDay): string {
  return Capitalize(dayjs(startWork ?? null).format('dddd, [Ngày] D')) || String(workDate ?? '');
}

export const totalOf = ([first]: readonly RoutingDay[]) => listIn<RoutingMonthTotal>(first?.total)?.[0] ?? {};

/** Kilometres a day: "12.50". */
export const averageDistance = ({ TotalDistance }: RoutingMonthTotal, days: number) =>
  days && TotalDistance ? (Number(TotalDistance) / days).toFixed(2) : '0';
