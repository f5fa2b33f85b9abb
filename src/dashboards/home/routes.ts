/*
 * Maps route names to screens, whose modules load when first asked for.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  routingmonth: () => require('./routing/RoutingReport').RoutingReport,
  statistics: () => require('./statistics/Statistics').Statistics,
};
