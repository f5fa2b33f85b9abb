import type { Windows } from './types';

/** Windows lie over each other. */
export const waitForTurn: Windows['waitForTurn'] = ({ begin }) => begin();
export const windowCloses: Windows['windowCloses'] = () => undefined;
export const windowClosed: Windows['windowClosed'] = () => undefined;
export const inFront: Windows['inFront'] = (work) => work;
