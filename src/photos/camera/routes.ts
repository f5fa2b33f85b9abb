/*
 * Maps route names to screens; each module is required when its function is called.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  facecamera: () => require('./FaceCamera').FaceCamera,
  reviewphoto: () => require('./PhotoReview').PhotoReview,
};
