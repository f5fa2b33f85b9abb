import type { MonthPlanShift } from '@/storage/plans/WorkingPlanAPI';
import { LeaveForm } from '../parts/LeaveForm';
import type { DayChoice } from './dayChoice';

interface Props {
  shifts: readonly MonthPlanShift[];
  choice: DayChoice;
  isOpen: boolean;
  onChange: (change: Partial<DayChoice>) => void;
}

/** The type of leave on a day off, and a note. */
export const OFFPlan = ({ shifts, choice: { code, note }, isOpen, onChange }: Props) => (
  <LeaveForm
    types={shifts
      .filter(({ shiftGroup }) => shiftGroup === 'OFF')
      .map(({ shiftCode, shiftNameVN, shiftName }) => ({ code: shiftCode, name: shiftNameVN, otherName: shiftName }))}
    chosen={code}
    onChoose={(chosen) => onChange({ code: chosen })}
    note={note}
    onNote={(text) => onChange({ note: text || null })}
    isOpen={isOpen}
  />
);
