import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { type StoreReport, storeReports } from './storeReports';

/** The reports of a day (YYYY-MM-DD), today for ""; `rows` is nothing while they load, null when they did not come. */
export function useStoreReports(shopId: number, start = '') {
  const [day, setDay] = useState(start);
  const [rows, setRows] = useState<StoreReport[] | null>();
  const reads = useRef(0);

  const load = async (wanted: string) => {
    const read = ++reads.current;
    setDay(wanted);
    setRows(undefined);
    const found = await storeReports(dayjs(wanted || undefined).format('YYYYMMDD'), shopId);
    // The day chosen last counts.
    if (read === reads.current) setRows(found ?? null);
  };
  const open = useEffectEvent(() => load(day));
  useEffect(() => void open(), []);
  return { day, rows, load };
}
