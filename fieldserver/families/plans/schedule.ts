/*
 * Serves a working schedule laid out in weeks: a month calendar, the stores planned for each day,
 * requests to change days and the decisions on them. A new request is put with confirmPlan 3, the
 * handler for waiting requests shows leaders the ones still at 3, and decideDays puts the same
 * request again with 1 or -1, which takes it off that list. Days are YYYY-MM-DD text throughout,
 * so comparing and sorting them as strings follows the calendar.
 */
import type {
  ScheduleChangeItem,
  ScheduleWeek,
  WeeklyConfirmDay,
  WeeklyConfirmRow,
  WeeklyConfirmWeek,
} from '../../../src/storage/plans/WorkingPlanAPI.ts';
import { dayNumber, dayText } from '../../clock.ts';
import { leads } from '../../data/people.ts';
import {
  dayToConfirm,
  putRequest,
  requestsOf,
  scheduleDay,
  storePlan,
  weeksBetween,
} from '../../data/schedulePlans.ts';
import { team } from '../../data/timesheets.ts';
import { type Call, found, get, listIn, post, Refusal, reply } from '../../request.ts';

const calendar = get('workingschedule/calendar', ({ header }) => {
  const [year, month] = [Number(header('year')), Number(header('month'))];
  // Text that is no number becomes NaN, which fails both comparisons; the negated range therefore
  // refuses it along with 0 and 13.
  if (!year || !(month >= 1 && month <= 12)) throw new Refusal(400, 'The calendar needs "year" and "month".');
  const first = `${year}-${String(month).padStart(2, '0')}`;
  // Date.UTC counts months from 0, so the month from the header already points at the next one,
  // and day 0 steps back to the last day: 2024 and 2 give 2024-02-29. Working in UTC keeps
  // toISOString on that same day.
  const last = new Date(Date.UTC(year, month, 0)).toISOString().slice(0, 10);
  const weeks = weeksBetween(`${first}-01`, last);
  const today = dayText(dayNumber());
  // The isWeekNum, fromDate and toDate values repeat in each row. isWeekNum is the index, counted
  // from 0, of the week that holds today, or 0 if today lies in none of them.
  return found(
    weeks.map(
      ({ number, days }): ScheduleWeek => ({
        weekNum: number,
        isWeekNum: Math.max(
          0,
          weeks.findIndex((week) => week.days.includes(today)),
        ),
        fromDate: weeks[0]?.days[0],
        toDate: weeks.at(-1)?.days[6],
        fromDateWeek: days[0] ?? '',
        toDateWeek: days[6] ?? '',
        weekData: JSON.stringify(days.map(scheduleDay)),
      }),
    ),
  );
});

const stores = get('workingschedule/storeplan', (call) => {
  const [from, to] = [call.header('fromDate'), call.header('toDate')];
  const days = weeksBetween(from, to).flatMap((week) => week.days);
  // Whole weeks can reach past both ends of the range, so the extra days are cut off here.
  const own = days.filter((day) => day >= from && day <= to);
  return found(own.flatMap((day) => storePlan(call, Number(call.employee.employeeId), day)));
});

const ask = post<object>('workingplan/createPlanweekly', 'once', (call) => {
  const employeeId = Number(call.employee.employeeId);
  for (const item of listIn<ScheduleChangeItem>(call.body, 'dataPlan')) {
    // The fixed fields follow the spread, so they win over fields of the same name in the item.
    putRequest(call, { ...item, employeeId, confirmPlan: 3, supNote: null });
  }
  return reply(200, 'Đã gửi đề xuất thay đổi lịch làm việc');
});

/** The waiting requests, week by week. Only users who lead others get any. */
const waiting = get('workingplan/confirmweekly', (call) => {
  const weeks = weeksBetween(call.header('FromDate'), call.header('ToDate'));
  // Without requests the rows below come out empty, but the week titles are still sent.
  const requests = leads(call.employee.groupType ?? '') ? requestsOf(call) : [];
  const people = weeks.flatMap((week) =>
    team.flatMap(({ employeeId, employeeName }, index): WeeklyConfirmRow[] => {
      const own = requests
        .filter((one) => one.employeeId === employeeId && one.confirmPlan === 3 && week.days.includes(one.workDate))
        .sort((one, other) => one.workDate.localeCompare(other.workDate));
      const planList = JSON.stringify(own.map((request) => dayToConfirm(call, request, week)));
      return own.length
        ? [{ weekByYear: week.number, employeeId, employeeName, isShowView: index < 2 ? 1 : 0, planList }]
        : [];
    }),
  );
  // Turns 2024-03-05 into 05/03/2024, and an absent day into an empty string.
  const shown = (day = '') => day.split('-').reverse().join('/');
  const titles = weeks.map(
    ({ number, days }): WeeklyConfirmWeek => ({
      weekNum: number,
      weekByYear: `Tuần ${number}`,
      fromDate: shown(days[0]),
      toDate: shown(days[6]),
    }),
  );
  return found({ table: people, table1: titles, table2: [] });
});

/** Saves the decisions on days of the weekly schedule. */
export function decideDays(call: Call<WeeklyConfirmDay[]>) {
  const requests = requestsOf(call);
  // Number() lets the decision arrive as text. Rows with another value, such as 3 for a day still
  // waiting, are left alone.
  const decided = call.body.filter(({ ConfirmPlan }) => Math.abs(Number(ConfirmPlan)) === 1);
  for (const { EmployeeId, Date: day, ShopId, ConfirmPlan, SupNote } of decided) {
    // Employee, day and store together identify a request. A decision that matches none changes
    // nothing.
    const request = requests.find(
      (one) => one.employeeId === EmployeeId && one.workDate === day && one.shopId === ShopId,
    );
    if (request) putRequest(call, { ...request, confirmPlan: Number(ConfirmPlan), supNote: SupNote });
  }
  return reply(200, `Đã xác nhận ${decided.length} ngày`);
}

export const scheduleRequests = [calendar, stores, ask, waiting];
