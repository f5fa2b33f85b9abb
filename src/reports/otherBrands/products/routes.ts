import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaycompetitor: () => require('./DisplayCompetitor').DisplayCompetitorReportV2,
  competitorreportferrox: () => require('./DisplayCompetitor').CompetitorReportFerrox,
  displaycompetitormyr: () => require('./DisplayCompetitor').DisplayCompetitorMYR,
};
