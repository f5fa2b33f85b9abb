import { dayNumber } from './clock.ts';
import { dueReports } from './data/menus.ts';
import type { StoreRow } from './data/stores.ts';
import type { State } from './state.ts';

/** The reports that a store's visits have sent. */
const done = (state: State) => state.records<number>('taskDone');
const keyOf = (shopId: number | string, reportId: number | string, day: number) => `${shopId}/${reportId}/${day}`;

export const finishTask = (state: State, shopId: number, reportId: number, day: number) =>
  done(state).put(keyOf(shopId, reportId, day), 1);

/** A manager asks for a report again. */
export const reopenTask = (state: State, shopId: string, reportId: string) =>
  done(state).remove(keyOf(shopId, reportId, dayNumber()));

/** Today's reports of the stores; each needs a check-in first. */
export function tasksOf(state: State, stores: StoreRow[]) {
  const day = dayNumber();
  const rows = stores.flatMap(({ shopId }) => dueReports.map((reportId) => ({ shopId, reportId })));
  return rows.map(({ shopId, reportId }) => {
    const taskDone = done(state).get(keyOf(shopId, reportId, day)) ?? 0;
    const taskAlter = taskDone ? 'Đã hoàn thành' : 'Chưa hoàn thành';
    return { shopId, reportId, reportDate: day, taskDone, taskAlter, fistTask: 1 };
  });
}
