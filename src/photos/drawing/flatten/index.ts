import { snapshot } from '@/platform/snapshot';
import type { Flatten } from './types';

/** The phone takes the view down pixel by pixel, and it is laid out in those of the picture. */
export const flatten: Flatten = (view, _, quality) => snapshot(view, { quality });
