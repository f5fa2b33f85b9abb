import { useRef, useState } from 'react';
import { useUnsaved } from './unsaved';

/** A record with the user's entries over its known values. The entries are only on the screen until they are sent. */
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
    /** The current `row`, for code that began before the last entry. */
    rowNow: () => ({ ...known, ...latest.current }),
    edit: (change: Partial<Row>) => put({ ...latest.current, ...change }),
    clear: () => put({}),
    isChanged,
  };
}
