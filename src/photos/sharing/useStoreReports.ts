import { useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { useLoaded } from '@/core/view/useLoaded';
import { storeReports } from './storeReports';

/** The reports of a day (YYYY-MM-DD), today for "". */
export function useStoreReports(shopId: number, start = '') {
  const [day, setDay] = useState(start);
  const read = () => storeReports(dayjs(day || undefined).format('YYYYMMDD'), shopId);
  const { data: rows, isLoading, reload } = useLoaded(read, day);
  return { day, setDay, rows, isLoading, reload };
}
