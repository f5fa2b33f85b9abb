import { useEffect, useState } from 'react';
import { routes as home } from '@/editions/homes/routes';
import type { Routes } from '../navigation/navigation';

export const firstRoute = 'HomePageMain';

/** A browser fetches the screens behind the first one once that stands. */
export function useRoutes(): Routes {
  const [routes, setRoutes] = useState<Routes>(home);
  useEffect(() => void import('./routes').then((all) => setRoutes(all.routes)), []);
  return routes;
}
