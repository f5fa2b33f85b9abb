import { createContext } from 'react';

/** The index of the row around a field. By it, a field in a row without a `key` notices that it belongs to another row. */
export const RowIndex = createContext<number | undefined>(undefined);
