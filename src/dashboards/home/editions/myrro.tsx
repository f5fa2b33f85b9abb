import { DashboardAttendantMYR } from '../attendance/AttendanceCard';
import { DashboardSellInMYR } from '../bars/BarChartSummary';
import { DashboardRoutingMain } from '../routing/DashboardRouting';
import { DashboardSellOutMYR } from '../sellOut/SellOutCard';
import { PagedSummary } from '../summaries/PagedSummary';
import type { SummaryProps } from '../summaries/summary';

const cards = {
  ATTENDANT: DashboardAttendantMYR,
  SELLIN: DashboardSellInMYR,
  SELLOUT: DashboardSellOutMYR,
  ROUTING: DashboardRoutingMain,
};

export const SummaryMYR = (home: SummaryProps) => <PagedSummary {...home} cards={cards} lifted />;
