import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, routing, sellOut } from '../summaries/tabs';
import { AttendantSummary } from './gln';
import { SellOutSummary } from './velmar';

const tabs: readonly [SummaryTab, ...SummaryTab[]] = [attendance(AttendantSummary), sellOut(SellOutSummary), routing];

export const SummaryHomeBellun = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} />;
