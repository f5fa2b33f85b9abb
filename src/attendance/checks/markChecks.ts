import { online } from '@/core/checks/checks';
import { isVietnamTimeZone, WRONG_TIME_ZONE } from '@/core/clock/clock';
import { checkTaskListOnline } from '@/storage/download/tasks';
import { clockRule } from './clockRule';
import type { MarkCheck } from './step';
import { displayIsClosed, noFirstTask, tasksAreDone } from './tasks';
import { otherStoresAreLeft, overviewIsTaken, salesAreSent, visitIsLongEnough } from './visit';

const checkIn = (check: MarkCheck): MarkCheck => {
  return (step) => step.markIndex % 2 === 0 && check(step);
};
const checkOut = (check: MarkCheck): MarkCheck => {
  return (step) => step.markIndex % 2 === 1 && check(step);
};

/** What must hold before the attendance camera opens, in this order. */
export const markChecks: readonly MarkCheck[] = [
  ({ settings }) => (settings.checkOnline === 1 ? checkTaskListOnline() : undefined),
  noFirstTask,
  online('toast'),
  () => !isVietnamTimeZone() && { text: WRONG_TIME_ZONE, by: 'toast' },
  checkOut(salesAreSent),
  checkIn(overviewIsTaken),
  checkIn(otherStoresAreLeft),
  checkOut(displayIsClosed),
  checkOut(tasksAreDone),
  checkOut(
    ({ settings, visit }) =>
      settings.ktc === 1 && visit.workStatus === 0 && { note: ['KTC', 'Lí do không thành công'] },
  ),
  checkOut(({ settings }) => settings.noteKPI === 1 && { note: ['NOTEKPI', 'Tình trạng cửa hàng'] }),
  checkOut(visitIsLongEnough),
  clockRule,
  checkIn(({ settings }) => settings.shopNote === 1 && { note: ['SHOPNOTE', 'Nhập ghi chú (Nếu có)'] }),
];
