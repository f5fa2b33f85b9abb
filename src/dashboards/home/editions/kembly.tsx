import { DashboardAttendantMYR } from '../attendance/AttendanceCard';
import { DashboardSellInMYR } from '../bars/BarChartSummary';
import { DashboardRoute } from '../routing/DashboardRouting';
import { DashboardSellOutMYR } from '../sellOut/SellOutCard';
import { StackedSummary } from '../summaries/StackedSummary';
import type { SummaryProps } from '../summaries/summary';

const cards = {
  ATTENDANT: DashboardAttendantMYR,
  SELLOUT: DashboardSellOutMYR,
  SELLIN: DashboardSellInMYR,
  ROUTING: DashboardRoute,
};

export const SummaryKembly = ({ navigation }: SummaryProps) => <StackedSummary navigation={navigation} cards={cards} />;
