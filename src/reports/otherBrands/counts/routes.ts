import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  competitorcounts: () => require('./DisplayCompetitorReport').DisplayCompetitorReport,
  competitorcountsmd: () => require('./DisplayCompetitorReport').DisplayCompetitorReport_MD,
  competitorbrands: () => require('./CompetitorReport').CompetitorReport,
};
