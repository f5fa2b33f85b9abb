import { lazy, Suspense } from 'react';
import type { MapProps } from './types';

export type { MapHandle, Pin, Place } from './types';

/** Some homes can show a map: the first screen does not wait for its large library. */
const LeafletMap = lazy(() => import('./LeafletMap'));

export const PlaceMap = (props: MapProps) => (
  <Suspense>
    <LeafletMap {...props} />
  </Suspense>
);
