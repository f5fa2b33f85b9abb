import { useState } from 'react';
import { dayText } from '@/components/calendar/days';
import { useFault } from '@/components/form/fault';
import { agrees, type Checks, runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { ACTION_CONFIRM_SR } from '@/storage/plans/shiftPlans';
import { type WeeklyConfirmWeek, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { firstAsked, isSamePerson, type Person, peopleIn, peopleOf, unexplained, withDecisions } from './people';

interface Confirmation {
  weeks: WeeklyConfirmWeek[];
  people: Person[];
}

/** Three months, because old requests may still wait for a decision, and others are made ahead. */
const nearMonths = () => ({
  from: dayText(dayjs().subtract(1, 'month').startOf('month')),
  to: dayText(dayjs().add(1, 'month').endOf('month')),
});

async function loadWeeklyConfirm({ from, to }: ReturnType<typeof nearMonths>): Promise<Confirmation> {
  const { weeks, people } = await WorkingPlanAPI.GetConfirmPlanWeekly(from, to);
  return { weeks, people: peopleOf(people) };
}

const isChanged = (person: Person) => !!person.isChanged;

/** Loads the requests of a manager's staff, and sends the decisions of a week. */
export function useConfirmation(navigation: Navigation) {
  const [initialPeriod] = useState(nearMonths);
  /** The index of the shown week; undefined until the first load. */
  const [chosenIndex, setChosenIndex] = useState<number>();
  const months = usePeriodData({
    load: async (period: typeof initialPeriod) => {
      const loaded = await loadWeeklyConfirm(period);
      setChosenIndex((known) => known ?? firstAsked(loaded.people, loaded.weeks));
      return loaded;
    },
    initialPeriod,
    onError: ToastError,
    hasEntries: ({ people }) => people.some(isChanged),
  });
  const [fault, showPlace] = useFault();
  const [isSending, run] = useBusy();
  const { weeks = [], people = [] } = months.data ?? {};
  const changed = people.filter(isChanged);
  useLeaving({ navigation, hasEntries: changed.length > 0 });

  // A new load may have fewer weeks.
  const index = Math.min(chosenIndex ?? 0, Math.max(0, weeks.length - 1));
  const shown = peopleIn(people, weeks[index]);
  const changePeople = (make: (people: Person[]) => Person[]) =>
    months.change((known) => ({ ...known, people: make(known.people) }));
  const change = (person: Person, make: (person: Person) => Person) =>
    changePeople((all) => all.map((one) => (isSamePerson(one, person) ? make(one) : one)));

  const isExplained = () => {
    const missing = unexplained(shown);
    if (!missing) return;
    const { person, day } = missing;
    change(person, (one) => ({ ...one, isShowView: 1 }));
    return {
      text: phrase`Chưa nhập lí do từ chối ngày ${day.ShortDate}-${day.DateView}`,
      title: day.EmployeeName ?? undefined,
      by: 'toast' as const,
      at: { row: person, field: `note${missing.place}` },
    };
  };
  const checks: Checks = [
    isExplained,
    agrees('Xác nhận', 'Bạn có muốn phê duyệt/từ chối lịch làm việc như bên dưới không?', 'Có', 'Không'),
  ];
  const send = async () => {
    if (!shown.length || !(await runChecks(checks, undefined, { showPlace }))) return;
    const days = shown.flatMap((person) => person.days);
    const employees = [...new Set(days.map(({ EmployeeId }) => EmployeeId))];
    const { isAccepted, isLost, text } = await ACTION_CONFIRM_SR(days, employees.join(','));
    if (!isAccepted) ToastError(text);
    if (!isAccepted && !isLost) return;
    const isSent = (one: Person) => isAccepted && shown.some((person) => isSamePerson(person, one));
    changePeople((all) => all.map((one) => (isSent(one) ? { ...one, isChanged: false } : one)));
    await months.show(months.period);
    const left = changed.filter((one) => !isSent(one));
    changePeople((all) => withDecisions(all, left));
    if (isAccepted) ToastSuccess(text);
  };
  return {
    months,
    weeks,
    people,
    index,
    setIndex: setChosenIndex,
    shown,
    fault,
    isSending,
    change,
    sendWeeklyConfirm: () => run(send),
  };
}
