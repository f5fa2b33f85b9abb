import { useRef, useState } from 'react';
import { mayDrop } from '../navigation/leaving';
import { ToastError } from '../overlay/toasts';
import { useLoaded } from './useLoaded';

interface Plan<Period, Data> {
  /** Answers nothing when it fails, or throws what the user is told. */
  load: (period: Period) => Promise<Data | null | undefined>;
  initialPeriod: Period;
  /** Tells the user; a message at the edge does unless set. */
  onError?: (text: string) => unknown;
  /** Whether something is entered in it that goes with it: then the user is asked before it is loaded anew. */
  hasEntries?: (data: Data) => boolean;
}

const notLoaded = 'Chưa tải được dữ liệu';

/** Opens the choice of a period, and hears of every pick before the user is done. */
type Ask<Period> = (period: Period, onPick: (period: Period) => void) => Promise<Period | undefined>;

/**
 * What the server has of a period that the user chooses. The latest choice wins. When it cannot be loaded, what was
 * there stays, under the period that it belongs to.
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
      // Without this, who asked for another period would take the old rows for its own.
      if (now() && period === wanted.current) ToastError(notLoaded);
    } catch (error) {
      if (period === wanted.current) onError((error as Error).message);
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
    /** For the title: that of the data, or of what is chosen and loaded now. */
    period,
    data: shown?.data,
    /** The data by now, also for who began before a change or a load. */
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
