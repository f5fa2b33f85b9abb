/*
 * Puts together the six tabs of this edition's home summary and leaves loading and switching to
 * `TabSummary`.
 */
import { AttendantSummary } from '../attendance/CaptionedAttendance';
import { SellOut } from '../sellOut/SellOut';
import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, kpi, routing, sellIn, sellOut, target } from '../summaries/tabs';
import { TargetSummary } from '../targets/TargetSummary';

/**
 * The tuple type demands at least one tab, so emptying the list fails to compile. The order here
 * is the order handed on.
 */
const tabs: readonly [SummaryTab, ...SummaryTab[]] = [
  attendance(AttendantSummary),
  sellOut(SellOut),
  sellIn,
  kpi,
  target(TargetSummary),
  routing,
];

/** Also used by the edition Jotha and the demonstration. */
export const SummaryHomeTovrin = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} />;
