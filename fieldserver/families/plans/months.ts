/*
 * Shows and saves the plan of a month, one day at a time. Entries are kept per employee and day
 * under the key "employee/day", which both requests build in the same way. Reading passes a lookup
 * of the saved entries to the function that builds the days.
 */
import type { MonthPlanEntry } from '../../../src/storage/plans/WorkingPlanAPI.ts';
import { leaveOf } from '../../data/leave.ts';
import { monthDays, monthShifts, monthShops } from '../../data/monthPlans.ts';
import type { World } from '../../data/world.ts';
import { type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';

type Item = MonthPlanEntry & { PlanDate: string };

/** By employee and day. */
const plans = (state: State) => state.records<MonthPlanEntry[]>('monthPlan');

/** Returns the stores that a user can plan. Users without stores of their own get the first eight of all. */
function shopsOf(world: World, employeeId: number) {
  // The fallback to the first eight stores applies only when the user has none at all.
  const own = world.storesOf(employeeId);
  return monthShops(own.length ? own : world.stores.slice(0, 8));
}

const month = get('workingplan/planbymonth', (call) => {
  const { header, state, world } = call;
  const { employeeId } = call.employee;
  const shops = shopsOf(world, employeeId);
  // A day without saved entries gives undefined, and monthDays is handed this function to ask day
  // by day.
  const planned = (day: string) => plans(state).get(`${employeeId}/${day}`);
  const { left } = leaveOf(call, employeeId);
  const table = monthDays(Number(header('year')), Number(header('month')), employeeId, shops, left, planned);
  return found({ table, table1: shops, table2: monthShifts });
});

const register = post<Item[]>('workingplan/createPlanmonthly', 'twice', ({ body, employee, state }) => {
  if (!body.length) return reply(400, 'Lịch tháng chưa có ngày nào');
  // The entries of a day are saved together and replace what was saved for it, so a request must
  // hold the full day. Days that aren't in the request stay as they were.
  const days = Map.groupBy(body, ({ PlanDate }) => PlanDate);
  for (const [day, items] of days) {
    plans(state).put(
      `${employee.employeeId}/${day}`,
      items.map(({ PlanDate, ...entry }) => entry),
    );
  }
  // Counts days and not entries: three entries on two days are reported as 2.
  return reply(200, `Đã đăng kí ${days.size} ngày`);
});

export const monthsRequests: FieldRequest[] = [month, register];
