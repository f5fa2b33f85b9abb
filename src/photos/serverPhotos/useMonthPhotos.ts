import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { monthPhotos, type ServerGroup } from './monthPhotos';

/** The photos of a report in one month; `groups` is nothing while they load and null when they did not come. */
export function useMonthPhotos(reportId: number | null | undefined) {
  const [month, setMonth] = useState<MonthChoice>(() => monthOf(new Date()));
  const [groups, setGroups] = useState<ServerGroup[] | null>();
  const latest = useRef<MonthChoice>(null);

  const load = async (wanted: MonthChoice) => {
    latest.current = wanted;
    setMonth(wanted);
    setGroups(undefined);
    const found = await monthPhotos(reportId, wanted);
    if (latest.current === wanted) setGroups(found ?? null);
  };
  const open = useEffectEvent(() => load(month));
  useEffect(() => void open(), []);
  return { month, groups, load };
}
