import { AttendantSummary } from '../attendance/AttendancePages';
import { SellOut } from '../sellOut/SellOut';
import { TargetSummary } from '../targets/TargetSummary';
import type { SummaryProps } from './summary';
import { type SummaryTab, TabSummary } from './TabSummary';
import { attendance, kpi, routing, sellIn, sellOut, target } from './tabs';

const tabs: readonly [SummaryTab, ...SummaryTab[]] = [
  attendance(AttendantSummary),
  sellOut(SellOut),
  sellIn,
  kpi,
  target(TargetSummary),
  routing,
];

/** Also used by the edition Lumora. */
export const SummaryGarvo = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} joined />;
