import type { Routes } from '@/core/navigation/navigation';
import { routes as displayByCategory } from './byCategory/routes';
import { routes as displayByModel } from './byModel/routes';
import { routes as displayByPicks } from './byPicks/routes';
import { routes as displayBySettings } from './bySettings/routes';
import { routes as displayByTarget } from './byTarget/routes';
import { routes as displayOfStore } from './ofStore/routes';
import { routes as sharedDisplay } from './shared/routes';
import { routes as shelfAndPromoters } from './shelfAndPromoters/routes';
import { routes as displaySituations } from './situations/routes';
import { routes as displaySurvey } from './survey/routes';
import { routes as tracking } from './tracking/routes';
import { routes as displayWithOthers } from './withOthers/routes';
import { routes as displayPrice } from './withPrices/routes';
import { routes as displayAndStock } from './withStock/routes';

export const routes: Routes = {
  ...displayByCategory,
  ...displayByModel,
  ...displayByPicks,
  ...displayBySettings,
  ...displayByTarget,
  ...displayOfStore,
  ...sharedDisplay,
  ...shelfAndPromoters,
  ...displaySituations,
  ...displaySurvey,
  ...tracking,
  ...displayWithOthers,
  ...displayPrice,
  ...displayAndStock,
};
