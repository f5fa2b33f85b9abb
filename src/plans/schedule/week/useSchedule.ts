import { useState } from 'react';
import { dayText } from '@/components/calendar/days';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { chooseMonth } from '@/components/period/MonthSheet';
import { agrees, type Checks, runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { isUnconfirmed, noEntries } from './dayEntries';
import { type Change, itemOf, type Schedule, scheduleOf, unsent, withChange } from './schedule';

async function loadSchedule({ year = 0, month = 0 }: MonthChoice) {
  const weeks = await WorkingPlanAPI.GetCalendar(year, month);
  const [first] = weeks;
  const rows = first
    ? await WorkingPlanAPI.GetStorePlan(dayText(dayjs(first.fromDate)), dayText(dayjs(first.toDate)))
    : [];
  return scheduleOf(weeks, rows);
}

/** Loads the employee's plan of a month, and sends the changes that they propose. */
export function useSchedule(navigation: Navigation) {
  const { employeeName } = useAppState((state) => state.userinfo);
  const month = usePeriodData<MonthChoice, Schedule>({
    load: loadSchedule,
    initialPeriod: monthOf(new Date()),
    onError: ToastError,
    hasEntries: (schedule) => unsent(schedule).length > 0,
  });
  const [isSending, run] = useBusy();
  const [selected, select] = useState<string>();
  const [entries, setEntries] = useState(noEntries);
  const { data: schedule, period, change } = month;
  const changes = schedule ? unsent(schedule) : [];
  const hasEntries = isUnconfirmed(entries) || changes.length > 0;
  useLeaving({ navigation, hasEntries });

  const setPage = (page: number) => change((known) => ({ ...known, page }));
  const send = async () => {
    const checks: Checks = [
      () => !changes.length && { text: 'Bạn chưa có yêu cầu thay đổi lịch làm việc', by: 'toast' },
      agrees('Thông báo', 'Bạn có chắc chắn muốn gửi đề xuất thay đổi ?', 'Có', 'Không'),
    ];
    if (!schedule || !(await runChecks(checks, undefined))) return;
    const { fromDateWeek, toDateWeek } = schedule.weeks[schedule.page] ?? {};
    const notice = phrase`Nhân viên ${employeeName} thay đổi lịch làm việc từ ${fromDateWeek} đến ${toDateWeek}`;
    const contentMessage = `${notice}. Vui lòng xem chi tiết trong xác nhận lịch làm việc`;
    const { isAccepted, text } = await WorkingPlanAPI.uploadPlanbyWeek(changes.map(itemOf), contentMessage);
    if (!isAccepted) return ToastError(text);
    change((known) => ({ ...known, changes: known.changes.map((one) => ({ ...one, isSent: true })) }));
    // The user may have turned to another week meanwhile.
    const { page } = month.now() ?? schedule;
    await month.show(period);
    setPage(page);
    ToastSuccess(text);
  };
  return {
    month,
    isSending,
    setPage,
    /** The selected day, as the server writes it. */
    selected,
    select,
    entries,
    setEntries,
    add: (made: Change) => change((known) => ({ ...known, changes: withChange(known.changes, made) })),
    chooseMonth: () => month.choose(chooseMonth),
    sendScheduleChanges: () => run(send),
  };
}
