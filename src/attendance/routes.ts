import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  Camera: () => require('./camera/TakePicture').TakePicture,
  Review: () => require('./camera/ImageReview').ImageReview,
  locationtracking: () => require('./position/LocationTracking').LocationTracking,
  qrattendant: () => require('./qr/QRAttendant').QRAttendant,
};
