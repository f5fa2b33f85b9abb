import { useEffect, useState } from 'react';
import { routes as home } from '@/editions/homes/routes';
import type { Routes } from '../navigation/navigation';

export const firstRoute = 'HomePageMain';

/** Milliseconds until a failed download of the other screens is repeated. */
const pause = 3000;

let hasAll = false;
/** Whether all screens are loaded. Until then, a screen that is missing may still arrive. */
export const areAllHere = () => hasAll;

/** A browser shows the first screen at once and loads all others after it. */
export function useRoutes(): Routes {
  const [routes, setRoutes] = useState<Routes>(home);
  useEffect(() => {
    const fetchRest = (): unknown =>
      import('./routes').then(
        (all) => {
          hasAll = true;
          setRoutes(all.routes);
        },
        () => setTimeout(fetchRest, pause),
      );
    fetchRest();
  }, []);
  return routes;
}
