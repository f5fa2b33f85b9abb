import { useState } from 'react';
import { todayText } from '@/components/calendar/days';
import { alertWarning } from '@/core/overlay/dialogs';
import { usePeriodData } from '@/core/view/usePeriodData';
import { type Choice, groupsOf, type Mode, modes } from './groups';
import { GetHistoryAttendant, type History } from './history';

const nothing: History = { rows: [], employees: [] };

/** The attendance of a day, grouped, and narrowed to one store or employee. */
export function useHistory(planDate: string | undefined) {
  const [opening] = useState(() => planDate || todayText());
  const day = usePeriodData<string, History>({
    load: GetHistoryAttendant,
    initialPeriod: opening,
    onError: alertWarning,
  });
  const [mode, setMode] = useState<Mode>('STORE');
  const { data = nothing } = day;
  // A choice only applies to the rows and the grouping for which it was made.
  const [narrowed, setNarrowed] = useState<{ data: History; mode: Mode; to: Choice }>();
  const choice = narrowed?.data === data && narrowed.mode === mode ? narrowed.to : undefined;

  const rows = choice ? data.rows.filter((row) => row[modes[mode].key] === choice.key) : data.rows;
  return {
    day,
    data,
    mode,
    setMode,
    choice,
    choose: (to: Choice | undefined) => setNarrowed(to && { data, mode, to }),
    rows: groupsOf(rows, mode).flat(),
    refresh: () => day.show(opening),
  };
}
