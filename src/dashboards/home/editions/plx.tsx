/*
 * Builds the home summary of this edition as six tabs in a fixed order, handed to `TabSummary`
 * together with the screen's own props. The sell-out tab looks at the rows it gets and picks one
 * of two cards, so a single tab serves both shapes of reply.
 */
import { AttendantSummary } from '../attendance/AttendancePages';
import type { RowsProps } from '../cards/card';
import type { SellOutSummaryRow } from '../sellOut/rows';
import { SellOutSummary } from '../sellOut/SellOutSummary';
import { isByCate, SellOutSummaryByCate } from '../sellOut/SellOutSummaryByCate';
import type { SummaryProps } from '../summaries/summary';
import { type SummaryTab, TabSummary } from '../summaries/TabSummary';
import { attendance, kpi, routing, sellIn, sellOut, target } from '../summaries/tabs';
import { TargetSummary } from '../targets/TargetSummary';

/** By category where the server has it so. */
export function SellOut(props: RowsProps<SellOutSummaryRow>) {
  // Chosen anew at each render: when a reload changes the shape of the rows, React mounts the
  // other card, and the state inside the old one is lost.
  const Summary = isByCate(props.rows) ? SellOutSummaryByCate : SellOutSummary;
  return <Summary {...props} />;
}

const tabs: readonly [SummaryTab, ...SummaryTab[]] = [
  attendance(AttendantSummary),
  sellOut(SellOut),
  sellIn,
  kpi,
  target(TargetSummary),
  routing,
];

export const SummaryGarvo = (home: SummaryProps) => <TabSummary {...home} tabs={tabs} joined />;
