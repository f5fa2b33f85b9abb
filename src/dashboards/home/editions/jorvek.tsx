import { DashboardAttendantJorvek } from '../attendance/AttendanceCard';
import { DashboardSellOutByCateJorvek } from '../sellOut/SellOutByCate';
import { DashboardSellOutJorvek } from '../sellOut/SellOutCard';
import { PagedSummary } from '../summaries/PagedSummary';
import type { SummaryProps } from '../summaries/summary';
import { DashBoardSellStore } from '../targets/DashBoardSellStore';

const cards = {
  ATTENDANT: DashboardAttendantJorvek,
  SELLOUT: DashboardSellOutJorvek,
  SELLOUTBYHIEND: DashboardSellOutJorvek,
  SELLOUTBYCATE: DashboardSellOutByCateJorvek,
  SUMMARYSELLBYDAY: DashBoardSellStore,
  SELLIN: null,
};

export const SummaryJorvek = (home: SummaryProps) => <PagedSummary {...home} cards={cards} dots="long" />;
