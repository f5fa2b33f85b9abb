import { routes as attendance } from '@/attendance/routes';
import { routes as screens } from '@/core/screens/routes';
import { routes as dashboards } from '@/dashboards/routes';
import { routes as home } from '@/editions/homes/routes';
import { routes as employees } from '@/employees/routes';
import { routes as library } from '@/library/routes';
import { routes as photos } from '@/photos/routes';
import { routes as plans } from '@/plans/routes';
import { routes as audits } from '@/reports/audits/routes';
import { routes as display } from '@/reports/display/routes';
import { routes as issues } from '@/reports/issues/routes';
import { routes as photoGroups } from '@/reports/kit/photoGroups/routes';
import { routes as materials } from '@/reports/materials/routes';
import { routes as otherBrands } from '@/reports/otherBrands/routes';
import { routes as prices } from '@/reports/prices/routes';
import { routes as sellIn } from '@/reports/sellIn/routes';
import { routes as sellOut } from '@/reports/sellOut/routes';
import { routes as stock } from '@/reports/stock/routes';
import { routes as surveys } from '@/reports/surveys/routes';
import { routes as stores } from '@/stores/routes';
import { routes as timesheets } from '@/timesheets/routes';
import { routes as trips } from '@/trips/routes';
import type { Routes } from '../navigation/navigation';

/** Every screen: a feature, or a wing of the reports, names its own in its `routes`. */
export const routes: Routes = {
  ...attendance,
  ...screens,
  ...dashboards,
  ...home,
  ...employees,
  ...library,
  ...photos,
  ...plans,
  ...audits,
  ...display,
  ...issues,
  ...photoGroups,
  ...materials,
  ...otherBrands,
  ...prices,
  ...sellIn,
  ...sellOut,
  ...stock,
  ...surveys,
  ...stores,
  ...timesheets,
  ...trips,
};

// For developers: the gallery of components, and the splash, which otherwise shows only for a moment.
if (__DEV__ || process.env.EXPO_PUBLIC_LAB) {
  Object.assign(routes, require('@/components/gallery/routes').routes);
  routes.Welcome = () => require('@/core/screens/splash/root').Welcome;
}
