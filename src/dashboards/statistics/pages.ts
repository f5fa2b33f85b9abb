import type { ComponentType } from 'react';
import * as figures from './figures/figures';
import { DashboardWorkingPlan } from './plan/DashboardWorkingPlan';
import { DashboardDisplayShare } from './shares/DashboardDisplayShare';
import { DashboardDisplayShareByType } from './shares/DashboardDisplayShareByType';
import { DashboardInventory } from './stock/DashboardInventory';
import { DashboardListOOS } from './stock/DashboardListOOS';
import { DashboardSynthesis } from './synthesis/DashboardSynthesis';
import type { StatisticProps } from './types';
import { DashboardFrequency } from './visits/DashboardFrequency';

/** The component for each kind of statistic. The server chooses the kinds that a store shows. */
export const SHOP_DASHBOARD_PAGE: Record<string, ComponentType<StatisticProps>> = {
  WORKINGPLAN: DashboardWorkingPlan,
  SELLOUT: figures.DashboardSellOut,
  SELLOUT_BYMONTH: figures.DashboardSellOutByMonth,
  SELLIN: figures.DashboardSellin,
  SELLIN_BYMONTH: figures.DashboardSellInByMonth,
  DISPLAY: figures.DashboardDisplay,
  INVENTORY: DashboardInventory,
  INVENTORY_TARGET: figures.DashboardInventoryTarget,
  PROMOTION: figures.DashboardPromotion,
  ISSUE: figures.DashboardIssue,
  DISPLAY_COMPETITOR: figures.DashboardDisplayCompetitor,
  OOS: figures.DashboardOOS,
  FREQUENCY: DashboardFrequency,
  SYNTHESIS_REPORT: DashboardSynthesis,
  DISPLAY_SHARE: DashboardDisplayShare,
  DISPLAYSHARE_BYTYPE: DashboardDisplayShareByType,
  OOS_GROUP: DashboardListOOS,
};
