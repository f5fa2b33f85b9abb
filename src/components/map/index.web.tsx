import { lazy, Suspense } from 'react';
import { EmptyState } from '@/components/view/EmptyState';
import { Frame } from '@/core/view/Frame';
import type { MapProps } from './types';

export type { MapHandle, Pin, Place } from './types';

/** Some homes can show a map: the first screen does not wait for its large library. */
const fetchMap = () => lazy(() => import('./LeafletMap'));
let LeafletMap = fetchMap();

const Fetched = (props: MapProps) => (
  <Suspense>
    <LeafletMap {...props} />
  </Suspense>
);

/** Without a network the library may not come: what stands around the map stays. */
export const PlaceMap = (props: MapProps) => (
  <Frame
    instead={(retry) => (
      <EmptyState
        text="Không tải được bản đồ"
        onRetry={() => {
          LeafletMap = fetchMap();
          retry();
        }}
        style={{ flex: 1 }}
      />
    )}
  >
    <Fetched {...props} />
  </Frame>
);
