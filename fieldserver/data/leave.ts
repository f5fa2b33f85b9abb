import { dayNumber, dayText } from '../clock.ts';
import type { Call } from '../request.ts';
import { allAsked } from './office.ts';
import { requestsOf } from './schedulePlans.ts';
import { pgPlansOf, promoters } from './shiftPlans.ts';
import { srPlans } from './storePlans.ts';

type Source = Pick<Call, 'state' | 'world'>;

/** Days of annual leave in a year. */
const yearly = 12;

/** How much of a day is annual leave, by the code of the leave. */
const lengths: Record<string, number> = { AL: 1, AL1: 0.5 };

/**
 * The employee's approved days of annual leave ("YYYY-MM-DD") with their lengths. Every kind of plan has its own requests;
 * a day that is in several plans counts once.
 */
export function approvedLeave(from: Source, employeeId: number): Map<string, number> {
  const requests = [
    ...srPlans(from.state).map(({ shiftChange, ...plan }) => ({ ...plan, code: shiftChange })),
    ...promoters
      .flatMap(({ id }) => pgPlansOf(from, id))
      .map(({ employeeId, workDate, shiftType, shiftChange, confirmShift }) => {
        return { employeeId, day: workDate, code: confirmShift === 1 ? shiftChange : shiftType, confirm: 1 };
      }),
    ...requestsOf(from).map(({ employeeId, workDate, shiftType, confirmPlan }) => {
      return { employeeId, day: workDate, code: shiftType, confirm: confirmPlan };
    }),
    ...allAsked(from.state).map(({ employeeId, day, detail, status }) => {
      return { employeeId, day: dayText(day), code: detail.WPChangeShift, confirm: status };
    }),
  ];
  const approved = requests.filter((one) => one.employeeId === employeeId && one.confirm === 1);
  return new Map(
    approved.flatMap(({ day, code }) => {
      const length = lengths[String(code)];
      return length ? [[day, length]] : [];
    }),
  );
}

/** This year's annual leave: the days that are approved, and those that are left. */
export function leaveOf(from: Source, employeeId: number) {
  const year = dayText(dayNumber()).slice(0, 4);
  const days = [...approvedLeave(from, employeeId)].filter(([day]) => day.startsWith(year));
  const approved = days.reduce((sum, [, length]) => sum + length, 0);
  return { approved, left: yearly - approved };
}
