import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface Loaded<Data> {
  /** Undefined until it is loaded. */
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
}

const beginning = { isLoading: true, hasFailed: false };

/**
 * Loads what a view shows, from the phone or the server: when the view opens, and again when `key` changes. The latest
 * call wins. A load that fails, or returns null or undefined, keeps the data that is there.
 */
export function useLoaded<Data>(load: () => Promise<Data | null | undefined>, key?: unknown) {
  const [loaded, setLoaded] = useState<Loaded<Data>>(beginning);
  const latest = useRef(loaded);
  const calls = useRef(0);
  const set = (next: Loaded<Data>) => {
    latest.current = next;
    setLoaded(next);
  };

  const reload = async () => {
    const call = ++calls.current;
    set({ ...latest.current, isLoading: true });
    const data = await load().catch((error) => console.log(`load: ${error}`));
    if (call === calls.current) {
      set({
        data: data ?? latest.current.data,
        isLoading: false,
        hasFailed: data === undefined || data === null,
      });
    }
    return data ?? undefined;
  };
  const open = useEffectEvent((_: typeof key) => {
    // The data of another key must not be shown under the new title.
    set(beginning);
    void reload();
  });
  useEffect(() => open(key), [key]);

  return {
    ...loaded,
    /** The current data, also for code that began before a change or a load. */
    now: () => latest.current.data,
    /** Returns the loaded data; undefined when the load failed. */
    reload,
    /** Changes the loaded data, for example after an entry of the user. */
    change(make: (data: Data) => Data) {
      const { data } = latest.current;
      if (data !== undefined) set({ ...latest.current, data: make(data) });
    },
  };
}
