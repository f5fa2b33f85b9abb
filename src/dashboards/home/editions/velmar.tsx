/*
 * Adapts the common summary cards to this edition by wrapping them with fixed colours, bars and
 * readers, then lists the wrapped cards as tabs. Each wrapper passes its row props through and
 * sets its own afterwards, so the edition's choice wins over a prop of the same name.
 */
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import type { Cell } from '../../parts/FigureTable';
import { AttendancePages } from '../attendance/AttendancePages';
import { type AttendantSummaryRow, captionedPlanOf } from '../attendance/rows';
import { BarChartSummary as CommonBars } from '../bars/BarChartSummary';
import { type BarChartRow, bars, colored } from '../bars/rows';
import type { RowsProps } from '../cards/card';
import { SellOutSummary } from '../sellOut/WorkedOutSellOut';
import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, kpi, routing, sellIn, sellOut, target } from '../summaries/tabs';
import { TargetSummary as CommonTargets } from '../targets/TargetSummary';

export const AttendantSummary = (props: RowsProps<AttendantSummaryRow>) => (
  <AttendancePages {...props} read={captionedPlanOf} joined />
);

/** The third bar is a percentage. */
const shown = [
  ...colored(bars.slice(0, 2), undefined, '#089490'),
  { label: 'Percent', color: '#FFAC1C', field: 'targetPercent' },
] as const;
/**
 * Starts from `shown`, so a change to those three bars reaches the KPI tab as well. The colours go
 * by position, one for each bar.
 */
const kpiBars = colored(shown, '#51adcf', '#ff6600', '#ff6600');

export const BarChartSummary = (props: RowsProps<BarChartRow>) => <CommonBars {...props} shown={shown} />;
const KpiBars = (props: RowsProps<BarChartRow>) => <CommonBars {...props} shown={kpiBars} />;

const targetColors = ['#90caf9', '#e57373', '#fff176', '#81c784'];
/**
 * Hands the figure back unchanged, so targets appear as the server sent them.
 */
const asSent = (value: Cell) => value;

export const TargetSummary = (props: RowsProps<object>) => (
  <CommonTargets {...props} colors={targetColors} written={asSent} />
);

/**
 * In the entries that spread a common tab, `Card` must come after the spread: it replaces the card
 * while the rest of the tab stays.
 */
const tabs: readonly [SummaryTab, ...SummaryTab[]] = [
  attendance(AttendantSummary),
  sellOut(SellOutSummary),
  { code: TYPE_DASHBOARD.SellOutMonth, title: 'Sell Out', Card: BarChartSummary },
  { ...sellIn, Card: BarChartSummary },
  { ...kpi, Card: KpiBars },
  target(TargetSummary),
  routing,
];

export const SummaryHome = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} />;
