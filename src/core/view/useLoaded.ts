import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface Loaded<Data> {
  /** Nothing until it is there. */
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
}

const beginning = { isLoading: true, hasFailed: false };

/**
 * What a view shows of the phone's data or the server's: loaded when the view opens, and anew for another key. The
 * latest call wins. A load that fails, or answers nothing, leaves what is there.
 */
export function useLoaded<Data>(load: () => Promise<Data | null | undefined>, key?: unknown) {
  const [loaded, setLoaded] = useState<Loaded<Data>>(beginning);
  const calls = useRef(0);

  const reload = async () => {
    const call = ++calls.current;
    setLoaded((known) => ({ ...known, isLoading: true }));
    const data = await load().catch((error) => console.log(`load: ${error}`));
    if (call !== calls.current) return;
    setLoaded((known) => ({
      data: data ?? known.data,
      isLoading: false,
      hasFailed: data === undefined || data === null,
    }));
  };
  const open = useEffectEvent((_: typeof key) => {
    // What belongs to another key must not stand under the new title.
    setLoaded(beginning);
    void reload();
  });
  useEffect(() => open(key), [key]);

  return {
    ...loaded,
    reload,
    /** For what the user does with it. */
    change: (make: (data: Data) => Data) =>
      setLoaded((known) => (known.data === undefined ? known : { ...known, data: make(known.data) })),
  };
}
