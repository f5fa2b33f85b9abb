import { useState } from 'react';
import { todayText } from '@/components/calendar/days';
import { agrees, online, runChecks } from '@/core/checks/checks';
import { phrase, plainFinder, searched } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import {
  PLAN_uploadData,
  PLAN_WorkingLate,
  SR_PLAN_ChangeShift,
  WORKINGPLAN_GetList,
} from '@/storage/plans/shiftPlans';
import { type Day, type DayPlanRow, hasTurned, turned } from './dayPlan';
import { type EarlyRequest, lateRequest } from './requests';

async function read(day: string): Promise<Day> {
  const rows = await WORKINGPLAN_GetList<DayPlanRow>(day);
  return { rows, saved: rows };
}

const saveChecks = [
  online('info', undefined, 'Chú ý'),
  agrees('Cập nhật', 'Bạn có muốn thay đổi lịch làm việc mới nhất không ?'),
];

const tell = ({ isAccepted, text }: Answer) => {
  (isAccepted ? alertNotify : alertError)(text);
  return isAccepted;
};

/** The stores of a day: where the employee works, and what is asked for. */
export function useDayPlan(navigation: Navigation) {
  const { employeeName } = useAppState((state) => state.userinfo);
  const [search, setSearch] = useState('');
  const days = usePeriodData<string, Day>({
    load: read,
    initialPeriod: todayText(),
    onError: ToastError,
    hasEntries: hasTurned,
  });
  const [isSending, run] = useBusy();
  const { rows = [] } = days.data ?? {};
  const isChanged = !!days.data && hasTurned(days.data);
  useLeaving({ navigation, hasEntries: isChanged });
  const shown = searched(rows, search, ['shopName', 'shopCode', 'address'], plainFinder);

  return {
    ...days,
    search,
    setSearch,
    rows,
    shown,
    isSending,
    turn: ({ shopId }: DayPlanRow) => days.change((day) => ({ ...day, rows: turned(day.rows, shopId) })),
    save: () =>
      run(async () => {
        if (!(await runChecks(saveChecks, undefined))) return;
        const answer = await PLAN_uploadData(rows);
        if (answer.isLost) days.change((day) => ({ ...day, saved: undefined }));
        if (!tell(answer)) return;
        days.change((day) => ({ ...day, saved: day.rows }));
        await days.show(days.period);
      }),
    /** Sends a request and returns whether the server has accepted it. Only then does the day change. */
    async send(request: EarlyRequest, row: DayPlanRow) {
      const isSame = ({ stt }: DayPlanRow) => stt === row.stt;
      const contentMessage = phrase`Nhân viên ${employeeName} xin phép đi trễ ngày ${row.dateView}`;
      const answer = await (request === lateRequest
        ? PLAN_WorkingLate({ ...row, dateSave: row.planDate }, true, { contentMessage })
        : SR_PLAN_ChangeShift(shown.map((one) => (isSame(one) ? row : one))));
      if (!tell(answer)) return false;
      const accepted = Object.fromEntries(request.fields.map((field) => [field, row[field]]));
      days.change((day) => ({ ...day, rows: day.rows.map((one) => (isSame(one) ? { ...one, ...accepted } : one)) }));
      return true;
    },
  };
}
