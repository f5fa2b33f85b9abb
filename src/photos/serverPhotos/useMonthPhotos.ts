import { useState } from 'react';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { useLoaded } from '@/core/view/useLoaded';
import { monthPhotos } from './monthPhotos';

/** The photos of a report in one month. */
export function useMonthPhotos(reportId: number | null | undefined) {
  const [month, choose] = useState<MonthChoice>(() => monthOf(new Date()));
  const { data: groups, isLoading, reload } = useLoaded(() => monthPhotos(reportId, month), month);
  return { month, choose, groups, isLoading, reload };
}
