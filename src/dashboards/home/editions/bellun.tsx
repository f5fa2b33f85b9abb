import { AttendantSummary } from '../attendance/CaptionedAttendance';
import { SellOutSummary } from '../sellOut/WorkedOutSellOut';
import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, routing, sellOut } from '../summaries/tabs';

const tabs: readonly [SummaryTab, ...SummaryTab[]] = [attendance(AttendantSummary), sellOut(SellOutSummary), routing];

export const SummaryHomeBellun = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} />;
