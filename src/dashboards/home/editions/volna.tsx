/*
 * Chooses the card components for this edition's home page and gives them to `PagedSummary`, keyed
 * by the kind of dashboard.
 */
import { DashboardAttendant } from '../attendance/AttendanceCard';
import { DashboardSellOutByCate } from '../sellOut/SellOutByCate';
import { DashboardSellOut } from '../sellOut/SellOutCard';
import { PagedSummary } from '../summaries/PagedSummary';
import type { SummaryProps } from '../summaries/summary';
import { DashBoardSellStore } from '../targets/DashBoardSellStore';

/**
 * Two sell-out kinds share one card. `SELLIN` is present but null, so it has no component here.
 */
const cards = {
  ATTENDANT: DashboardAttendant,
  SELLOUT: DashboardSellOut,
  SELLOUTBYHIEND: DashboardSellOut,
  SELLOUTBYCATE: DashboardSellOutByCate,
  SUMMARYSELLBYDAY: DashBoardSellStore,
  SELLIN: null,
};

/** Also used by the edition Dravo. */
export const Summary = (home: SummaryProps) => <PagedSummary {...home} cards={cards} dots="pale" />;
