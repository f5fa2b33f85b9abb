import { useRef, useState } from 'react';
import { reasonOf } from '../format/text';
import { mayDrop } from '../navigation/leaving';
import { ToastError } from '../overlay/toasts';
import { useLoaded } from './useLoaded';

interface Plan<Period, Data> {
  /** Returns null or undefined when it fails, or throws an error with the text for the user. */
  load: (period: Period) => Promise<Data | null | undefined>;
  initialPeriod: Period;
  /** Shows the text of an error to the user, by default as a toast. */
  onError?: (text: string) => unknown;
  /** Whether the data has entries that a new load would lose. If so, the user is asked first. */
  hasEntries?: (data: Data) => boolean;
}

const notLoaded = 'Chưa tải được dữ liệu';

/** Lets the user choose a period. `onPick` is called for each pick before the user is done. */
type Ask<Period> = (period: Period, onPick: (period: Period) => void) => Promise<Period | undefined>;

/**
 * Loads what the server has of a period that the user chooses. The latest choice wins. If it cannot be loaded, the old
 * data stays, under its own period.
 */
export function usePeriodData<Period, Data>({
  load,
  initialPeriod,
  onError = ToastError,
  hasEntries,
}: Plan<Period, Data>) {
  const wanted = useRef(initialPeriod);
  const [asked, setAsked] = useState(initialPeriod);
  const [picked, setPicked] = useState<Period>();
  const {
    data: shown,
    now,
    reload,
    change,
    ...state
  } = useLoaded<{ period: Period; data: Data }>(async () => {
    const period = wanted.current;
    try {
      const data = await load(period);
      if (data !== null && data !== undefined) return { period, data };
      // Otherwise the user would take the old rows for those of the period that they asked for.
      if (now() && period === wanted.current) ToastError(notLoaded);
    } catch (error) {
      if (period === wanted.current) onError(reasonOf(error));
    }
  });

  const show = (period: Period) => {
    wanted.current = period;
    setAsked(period);
    return reload();
  };
  const replace = async (period: Period) => {
    const known = now();
    if (!known || !hasEntries?.(known.data) || (await mayDrop())) await show(period);
  };
  const period = picked ?? (state.isLoading || !shown ? asked : shown.period);
  return {
    ...state,
    /** For the title: the period of the data, or the one that is being chosen or loaded. */
    period,
    data: shown?.data,
    /** The current data, also for code that began before a change or a load. */
    now: () => now()?.data,
    show,
    reload: () => replace(period),
    change: (make: (data: Data) => Data) => change((known) => ({ ...known, data: make(known.data) })),
    async choose(ask: Ask<Period>) {
      const chosen = await ask(period, setPicked);
      setPicked(undefined);
      if (chosen) await replace(chosen);
    },
  };
}
