import { deviceHeight } from '@/Themes/sizes';
import { AttendanceCard } from '../attendance/AttendanceCard';
import { DashboardSellInHBN } from '../bars/BarChartSummary';
import type { CardProps } from '../cards/card';
import { DashboardRoute } from '../routing/DashboardRouting';
import { DashboardSellOutHBN } from '../sellOut/SellOutCard';
import { StackedSummary } from '../summaries/StackedSummary';
import type { SummaryProps } from '../summaries/summary';

const bar = { track: 0.1, fill: 0.8, height: 38 };

export const DashboardAttendant = (card: CardProps) => (
  <AttendanceCard {...card} bar={bar} style={{ minHeight: deviceHeight / 3.8 }} />
);

const cards = {
  ATTENDANT: DashboardAttendant,
  SELLOUT: DashboardSellOutHBN,
  SELLIN: DashboardSellInHBN,
  ROUTING: DashboardRoute,
};

export const SummaryHBN = ({ navigation }: SummaryProps) => <StackedSummary navigation={navigation} cards={cards} />;
