import { lazy, Suspense } from 'react';
import { EmptyState } from '@/components/view/EmptyState';
import { Frame } from '@/core/view/Frame';
import type { MapProps } from './types';

export type { MapHandle, Pin, Place } from './types';

/**
 * Loads the large map library separately: some home screens can show a map, and the first screen must not wait for it.
 */
const fetchMap = () => lazy(() => import('./LeafletMap'));
let LeafletMap = fetchMap();

const Fetched = (props: MapProps) => (
  <Suspense>
    <LeafletMap {...props} />
  </Suspense>
);

/** Without a network the library may fail to load. Then only the map is replaced by a message. */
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
