import { dayNumber } from './clock.ts';
import { dueReports, storeReports } from './data/menus.ts';
import type { StoreRow } from './data/stores.ts';
import type { State } from './state.ts';

/** By store and day: 1 for each report that was sent, 0 for one that a manager wants again. */
const states = (state: State) => state.records<Record<number, 0 | 1>>('storeTasks');

function setTask(state: State, shopId: number, reportId: number, day: number, taskDone: 0 | 1) {
  const key = `${shopId}/${day}`;
  states(state).put(key, { ...states(state).get(key), [reportId]: taskDone });
}

export const finishTask = (state: State, shopId: number, reportId: number, day = dayNumber()) =>
  setTask(state, shopId, reportId, day, 1);

/** Opens a task again when a manager asks for the report. */
export const reopenTask = (state: State, shopId: string, reportId: string) =>
  setTask(state, Number(shopId), Number(reportId), dayNumber(), 0);

/**
 * Today's reports of the stores. The due ones need a check-in first. The others have a row without a state until they
 * are sent: check-out doesn't ask for them, but the application can mark them as done.
 */
export function tasksOf(state: State, stores: StoreRow[], edition: string) {
  const reportDate = dayNumber();
  const reports = storeReports(edition);
  return stores.flatMap(({ shopId }) => {
    const known = states(state).get(`${shopId}/${reportDate}`) ?? {};
    return reports.map((reportId) => {
      const isDue = dueReports.includes(reportId);
      const taskDone = known[reportId] ?? (isDue ? 0 : undefined);
      if (taskDone === undefined) return { shopId, reportId };
      const taskAlter = taskDone ? 'Đã hoàn thành' : 'Chưa hoàn thành';
      return { shopId, reportId, reportDate, taskDone, taskAlter, fistTask: isDue ? 1 : 0 };
    });
  });
}
