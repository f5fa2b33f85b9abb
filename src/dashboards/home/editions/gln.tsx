import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { AttendantSummary } from '../attendance/CaptionedAttendance';
import { SellOutSummary } from '../sellOut/SellOutSummary';
import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, kpi, routing, sellIn, sellOut, target, targetTable } from '../summaries/tabs';
import { SSubSummary } from '../targets/SSubSummary';
import { TargetSummary } from '../targets/TargetSummary';

const tabs: readonly [SummaryTab, ...SummaryTab[]] = [
  attendance(AttendantSummary),
  sellOut(SellOutSummary),
  sellIn,
  kpi,
  target(TargetSummary),
  routing,
  { code: TYPE_DASHBOARD.SSub, title: 'S-Sub', Card: SSubSummary },
  targetTable,
];

export const SummaryHome = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} />;
