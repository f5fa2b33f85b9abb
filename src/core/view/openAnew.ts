import { createContext } from 'react';

/** Lets a screen begin again, as if it had just been opened. */
export const OpenAnew = createContext(() => {});
