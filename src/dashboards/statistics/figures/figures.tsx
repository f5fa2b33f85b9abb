import { DetailData } from '../details/DetailData';
import * as details from '../details/kinds';
import type { StatisticProps } from '../types';
import { FigureCard } from './FigureCard';
import * as tables from './tables';

/** The sales of the month day by day have a screen of their own. */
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
  <FigureCard info={info} table={tables.sales} details={<DetailData info={info} kind={details.sales} />} />
);

export const DashboardSellin = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.sales} details={<DetailData info={info} kind={details.sellIn} />} />
);
export const DashboardSellInByMonth = DashboardSellin;

export const DashboardOOS = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.outOfStock} details={<DetailData info={info} kind={details.outOfStock} />} />
);

export const DashboardDisplay = ({ info, navigation }: StatisticProps) => (
  <FigureCard info={info} table={tables.displays} onPress={() => navigation.navigate('displaydetails')} />
);

export const DashboardInventoryTarget = ({ info }: StatisticProps) => (
  <FigureCard
    info={info}
    table={tables.stockTargets}
    details={<DetailData info={info} kind={details.stockTargets} />}
  />
);

export const DashboardDisplayCompetitor = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.otherBrands} details={<DetailData info={info} kind={details.otherBrands} />} />
);

export const DashboardPromotion = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.promotions} details={<DetailData info={info} kind={details.promotions} />} />
);

export const DashboardIssue = ({ info }: StatisticProps) => (
  <FigureCard info={info} table={tables.issues} details={<DetailData info={info} kind={details.issues} />} />
);
