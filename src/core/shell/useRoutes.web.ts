import { useEffect, useState } from 'react';
import { routes as home } from '@/editions/homes/routes';
import type { Routes } from '../navigation/navigation';

export const firstRoute = 'HomePageMain';

/** Milliseconds until what did not come is fetched again. */
const pause = 3000;

let hasAll = false;
/** Whether a screen that is not known will not come either. */
export const areAllHere = () => hasAll;

/** A browser fetches the screens behind the first one once that stands. */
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
