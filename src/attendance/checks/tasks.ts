import { phrase } from '@/core/format/text';
import type { ShopInfo } from '@/core/state/types';
import { editMark } from '@/storage/display/editMark';
import { GetMenu, GetMenuKPI } from '@/storage/menus/menus';
import { isLastMark, type MarkCheck } from './step';

/** An item of the home menu may have to be done before any check-in or check-out. */
export const noFirstTask: MarkCheck = async () => {
  const task = (await GetMenu(0)).find(({ fistTask, taskDone }) => fistTask === 1 && taskDone === 0);
  if (!task) return;
  const { menuNameVN, taskAlter, pageName } = task;
  return {
    text: phrase`${menuNameVN} ${taskAlter}`,
    by: 'order',
    route: pageName ? [pageName, { menuitem: task }] : undefined,
  };
};

const reportsOf = ({ shopId = 0 }: Partial<ShopInfo>) => GetMenuKPI(1, { shopId });
const sharedDisplay = 128;

export const displayIsClosed: MarkCheck = async ({ settings, store, openReport }) => {
  if (settings.checkEditDisplay !== 1) return;
  const report = (await reportsOf(store)).find(({ id }) => id === sharedDisplay);
  if (!report || !(await editMark.isSet(store.shopId))) return;
  return {
    text: phrase`Vui lòng thoát chế độ "Chỉnh sửa" trong ${report.name} trước khi Checkout`,
    by: 'order',
    next: () => openReport(report),
  };
};

/** The reports of a successful visit must be done. One without a task counts as done. */
export const tasksAreDone: MarkCheck = async (step) => {
  const { settings, visit, store, showTasks } = step;
  if (visit.workStatus !== 1 || (settings.checkNumberAtt === 1 && !isLastMark(step))) return;
  const tasks = await reportsOf(store);
  const open = tasks.filter(({ taskDone }) => taskDone === 0);
  if (!open.length) return;
  if (settings.noteReport === 1) {
    const names = open.map(({ menuNameVN }) => menuNameVN).join(', ');
    return { note: ['NOTEREPORT', `Lý do không làm báo cáo ${names}`] };
  }
  const last = Number.POSITIVE_INFINITY;
  tasks.sort((one, other) => (one.taskDone ?? last) - (other.taskDone ?? last) || 0);
  return { next: () => showTasks(tasks) };
};
