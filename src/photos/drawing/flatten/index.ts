import { snapshot } from '@/platform/snapshot';
import type { Flatten } from './types';

/** The view is laid out so that its snapshot has the pixels of the picture. */
export const flatten: Flatten = (view, _, quality) => snapshot(view, { quality });
