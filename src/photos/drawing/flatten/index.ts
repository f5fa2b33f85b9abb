import { snapshot } from '@/platform/snapshot';
import type { Flatten } from './types';

export const flatten: Flatten = (view, { width, height }, quality) =>
  snapshot(view, { quality, size: { width, height } });
