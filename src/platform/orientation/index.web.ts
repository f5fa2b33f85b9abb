import type { Orientation } from './types';

/** Does nothing, because a page cannot turn the screen. */
export const turnScreen = async (_to: Orientation): Promise<void> => undefined;
