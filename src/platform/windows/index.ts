import type { Windows } from './types';

/** Android and browsers can show several windows at once, so none has to wait. */
export const waitForTurn: Windows['waitForTurn'] = ({ begin }) => begin();
export const windowCloses: Windows['windowCloses'] = () => undefined;
export const windowClosed: Windows['windowClosed'] = () => undefined;
export const inFront: Windows['inFront'] = (work) => work;
