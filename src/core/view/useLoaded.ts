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
    // What belongs to another key must not stand under the new title.
    set(beginning);
    void reload();
  });
  useEffect(() => open(key), [key]);

  return {
    ...loaded,
    /** What is there by now, also for who began before a change or a load. */
    now: () => latest.current.data,
    /** Answers what came; nothing when it failed. */
    reload,
    /** For what the user does with it. */
    change(make: (data: Data) => Data) {
      const { data } = latest.current;
      if (data !== undefined) set({ ...latest.current, data: make(data) });
    },
  };
}
