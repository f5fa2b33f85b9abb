import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  attendanthistory: () => require('./history/AttendantResult').AttendantResult,
  Camera: () => require('./camera/TakePicture').TakePicture,
  Review: needing('photo', () => require('./camera/ImageReview').ImageReview),
  locationtracking: needing('lengthJson', () => require('./position/LocationTracking').LocationTracking),
  qrattendant: () => require('./qr/QRAttendant').QRAttendant,
};
