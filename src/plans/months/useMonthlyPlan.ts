import type { Dayjs } from 'dayjs';
import { useRef, useState } from 'react';
import { runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { type MonthPlan, type MonthPlanDay, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { planDay } from './DayPlanSheet';
import { choiceOn, nothingChosen } from './dayChoice';
import { checkMonthPlan, isLocked, itemsOf, settingsOf, withEntries } from './month';

/** `isChanged`: the server does not have all of it. */
type Plan = MonthPlan & { isChanged?: boolean };

/** A month that is planned day by day, and sent as a whole. */
export function useMonthlyPlan(navigation: Navigation) {
  const employeeId = useAppState((state) => state.userinfo.employeeId);
  const settings = settingsOf(useAppState((state) => state.kpiinfo.reportItem));
  const [thisMonth] = useState(() => dayjs().startOf('month'));
  const month = usePeriodData<Dayjs, Plan>({
    load: (period) => WorkingPlanAPI.GetPlanByMonth(period.month() + 1, period.year()),
    initialPeriod: thisMonth,
    onError: ToastError,
    hasEntries: ({ isChanged }) => !!isChanged,
  });
  const plan = month.isLoading ? undefined : month.data;
  const isChanged = !!month.data?.isChanged;
  useLeaving({ navigation, hasEntries: isChanged });
  const [busy, run] = useBusy();

  const turn = (by: number) => {
    const next = month.period.add(by, 'month');
    // While a month loads, the user has already been asked about unsaved entries.
    return month.isLoading ? month.show(next) : month.choose(async () => next);
  };

  const before = useRef(nothingChosen);
  const open = async (day: MonthPlanDay) => {
    if (!plan) return;
    const opened = choiceOn(day, before.current, { shifts: plan.shifts, employeeId });
    let choice = opened;
    for (;;) {
      const left = await planDay({ day, opened, choice, plan, settings, employeeId });
      if (!left) return;
      choice = left.choice;
      if ('entries' in left) {
        before.current = choice;
        return month.change((known) => ({ ...withEntries(known, day.dayInt, left.entries), isChanged: true }));
      }
      // Until the user comes back, the choice for the day exists only here.
      await holding(visited(navigation, 'mapplan', { shops: left.shops }));
    }
  };

  return {
    month,
    plan,
    busy,
    turn,
    open,
    canSend: !!plan && !isLocked(plan),
    mayGo: async () =>
      !!plan && runChecks(checkMonthPlan, { plan, required: settings.isWholeMonth ? month.period.daysInMonth() : 7 }),
    send: () =>
      run(async () => {
        if (!plan) return;
        const notice = plan.days[0]?.notifyMessager ?? null;
        const { isAccepted, text } = await WorkingPlanAPI.uploadPlanbyMonth(itemsOf(plan), notice);
        if (!isAccepted) return ToastError(text);
        month.change((known) => ({ ...known, isChanged: false }));
        ToastSuccess(text, 'Success', 'top');
      }),
  };
}

/** Opens a screen and waits until the user comes back from it. */
const visited = (navigation: Navigation, route: string, params: object) =>
  new Promise<void>((resolve) => {
    const end = navigation.addListener('focus', () => {
      end();
      resolve();
    });
    navigation.navigate(route, params);
  });
