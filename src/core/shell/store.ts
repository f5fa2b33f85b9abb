import { configureStore } from '../state/store';

/** What all screens share. */
export const store = configureStore();
