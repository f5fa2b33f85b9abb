import * as details from '../details/kinds';
import type { StatisticProps } from '../types';
import { FigureCard } from './FigureCard';
import * as tables from './tables';

/** A press opens the screen with the sales of the month by day. */
export const DashboardSellOut = ({ info, navigation }: StatisticProps) => (
  <FigureCard
    info={info}
    table={tables.salesByGroup}
    onPress={() =>
      navigation.navigate('dashboardDetail', {
        detailDashboard: info,
        listMonth: info.listMonth,
        titlePage: 'Chi tiết',
      })
    }
  />
);

export const DashboardSellOutByMonth = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.sales} details={details.sales} />
);

export const DashboardSellin = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.sales} details={details.sellIn} />
);
export const DashboardSellInByMonth = DashboardSellin;

export const DashboardOOS = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.outOfStock} details={details.outOfStock} />
);

export const DashboardDisplay = ({ info, navigation }: StatisticProps) => (
  <FigureCard info={info} table={tables.displays} onPress={() => navigation.navigate('displaydetails')} />
);

export const DashboardInventoryTarget = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.stockTargets} details={details.stockTargets} />
);

export const DashboardDisplayCompetitor = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.otherBrands} details={details.otherBrands} />
);

export const DashboardPromotion = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.promotions} details={details.promotions} />
);

export const DashboardIssue = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.issues} details={details.issues} />
);
