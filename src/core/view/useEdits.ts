import { useRef, useState } from 'react';
import { useUnsaved } from './unsaved';

/** A record as it is known, with what is entered over that; entries are on the screen alone until they are sent. */
export function useEdits<Row extends object>(known: Row) {
  const [edits, setEdits] = useState<Partial<Row>>({});
  const latest = useRef(edits);
  const isChanged = Object.keys(edits).length > 0;
  useUnsaved(isChanged);
  const put = (next: Partial<Row>) => {
    latest.current = next;
    setEdits(next);
  };
  return {
    row: { ...known, ...edits },
    /** The same at this moment, for what began before the last entry. */
    rowNow: () => ({ ...known, ...latest.current }),
    edit: (change: Partial<Row>) => put({ ...latest.current, ...change }),
    clear: () => put({}),
    isChanged,
  };
}
