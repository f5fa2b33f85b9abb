import type { Orientation } from './types';

/** A page cannot turn the screen that it shares. */
export const turnScreen = async (_to: Orientation): Promise<void> => undefined;
