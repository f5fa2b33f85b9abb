import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  trackingcompetitor: () => require('./TrackingCompetitorReport').TrackingCompetitorReport,
};
