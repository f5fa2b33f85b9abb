import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  trackingstore: () => require('./TrackingStoreVelmar').TrackingStoreVelmar,
  trackingstoreso: () => require('./TrackingStoreVelmarSO').TrackingStoreVelmarSO,
};
