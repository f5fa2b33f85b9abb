import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { type Place, runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify, confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import { told } from '@/core/request/told';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { useSendOnce } from '@/core/view/useSendOnce';
import {
  GET_ListWeek,
  GetConfigPlan,
  type PgPlanRow,
  PLAN_ChangeShift,
  PLAN_WorkingLate,
  type PlanConfig,
  type PlanWeek,
  REGISTERPLAN_SavePlan,
  V2_REGISTERPLAN_GetByWeek,
  V2_REGISTERPLAN_GetCopyPlan,
} from '@/storage/plans/shiftPlans';
import { runningWeek } from '../../parts/runningWeek';
import { type MenuSettings, requestChecks, weekChecks } from './checks';
import type { WeekKind } from './kinds';
import {
  accepted,
  carried,
  type Entries,
  type Entry,
  hasEntry,
  isAsked,
  isRegistered,
  keyOf,
  type Request,
  registered,
  type ShownRow,
  shownRows,
} from './rows';
import { weekAction } from './weekAction';

export interface Week {
  weeks: PlanWeek[];
  /** Nothing when the running one is not listed. */
  week?: PlanWeek;
  rows: PgPlanRow[];
  config?: PlanConfig;
  entries: Entries;
  /** The rows are those of the last registered week, and wait to be saved. */
  isCopy?: boolean;
}

const hasEntries = ({ rows, entries, isCopy }: Week) =>
  !!isCopy || rows.some((row) => hasEntry(row, entries[keyOf(row, rows)]));

/** Without it a week is only looked at. */
const configOf = ({ fromDate, toDate }: PlanWeek) => GetConfigPlan(fromDate, toDate).then(([config]) => config, told);

/** With `isCopy` the last registered week, laid on the days of the chosen one. */
async function read(chosen: PlanWeek | undefined, hasConfig: boolean, isCopy = false): Promise<Omit<Week, 'entries'>> {
  const weeks = await GET_ListWeek();
  const week = chosen ? (weeks.find(({ fromDate }) => fromDate === chosen.fromDate) ?? chosen) : runningWeek(weeks);
  if (!week) return { weeks, rows: [] };
  const [rows, config] = await Promise.all([
    (isCopy ? V2_REGISTERPLAN_GetCopyPlan : V2_REGISTERPLAN_GetByWeek)(week.fromDate, week.toDate),
    hasConfig ? configOf(week) : undefined,
  ]);
  return { weeks, week, rows, config, isCopy: isCopy && rows.length > 0 };
}

const notices: Record<Request, (row: PgPlanRow) => string> = {
  shift: ({ fullName, workDate }) => phrase`Nhân viên ${fullName} yêu cầu thay đổi lịch làm việc ngày ${workDate}`,
  late: ({ fullName, workDate }) => phrase`Nhân viên ${fullName} xin phép đi trễ ngày ${workDate}`,
  earlier: ({ fullName, workDate }) => phrase`Nhân viên ${fullName} xin phép về sớm ngày ${workDate}`,
};

const ask = (request: Request, row: PgPlanRow) => {
  const notice = { contentMessage: notices[request](row) };
  return request === 'shift' ? PLAN_ChangeShift(row, notice) : PLAN_WorkingLate(row, request === 'late', notice);
};

interface Plan {
  kind: WeekKind;
  settings: MenuSettings;
  navigation: Navigation;
  /** Leads to what a refusal is about. */
  showPlace: (place: Place) => void;
}

/** A week of shifts, what is entered in it, and how it goes to the server. */
export function useWeek({ kind, settings, navigation, showPlace }: Plan) {
  /** What the next load takes along, and whether it copies. */
  const next = useRef<{ entries?: Entries; isCopy?: true }>({});
  const weeks = usePeriodData<PlanWeek | undefined, Week>({
    load: async (chosen) => {
      const { entries = {}, isCopy } = next.current;
      next.current = {};
      const week = await read(chosen, !!kind.hasConfig, isCopy);
      return { ...week, entries: carried(entries, week.rows) };
    },
    initialPeriod: undefined,
    onError: ToastError,
    hasEntries,
  });
  const { data } = weeks;
  const [isBusy, run] = useBusy();
  /** From the question on, so that a second tap does not ask again. */
  const send = (task: () => Promise<unknown>) => {
    // A field that has the cursor takes letters, also when no finger reaches it.
    Keyboard.dismiss();
    return run(task);
  };
  const isChanged = !!data && hasEntries(data);
  useLeaving({ navigation, hasEntries: isChanged });
  const rows = data ? shownRows(data.rows, data.entries, data.isCopy) : [];

  const sendOnce = useSendOnce();
  /** `isThere` tells from the rows of the server whether it has what goes. */
  const deliver = (
    { fromDate, toDate }: PlanWeek,
    task: () => Promise<Answer>,
    isThere: (rows: PgPlanRow[]) => boolean,
  ) => sendOnce(task, async () => isThere(await V2_REGISTERPLAN_GetByWeek(fromDate, toDate)));
  const finish = async ({ isAccepted, text }: Answer, request: Request, only?: string) => {
    if (!isAccepted) return alertError(text);
    alertNotify(text);
    if (!data) return;
    const rest = accepted(data.rows, data.entries, request, only);
    weeks.change((week) => ({ ...week, ...rest, isCopy: false }));
    next.current = { entries: rest.entries };
    await weeks.show(data.week);
  };
  const save = ({ week }: Week) =>
    send(async () => {
      const going = registered(rows);
      if (!week || !(await runChecks(weekChecks, { rows: going, kind, settings }, { showPlace }))) return;
      if (!(await confirm('Thông báo', 'Bạn có muốn lưu lịch làm việc không?'))) return;
      const answer = await deliver(
        week,
        () => REGISTERPLAN_SavePlan(week.value, going),
        (known) => isRegistered(known, going),
      );
      await finish(answer, 'shift');
    });
  const copy = async ({ week }: Week) => {
    const question = 'Hệ thống sẽ sao chép lịch làm việc của tuần gần nhất cho tuần này, bạn có muốn sao chép không?';
    if (!(await confirm('Thông báo', question))) return;
    next.current = { isCopy: true };
    await weeks.show(week);
  };
  const edit = ({ key }: ShownRow, entry: Entry) =>
    weeks.change((week) => ({ ...week, entries: { ...week.entries, [key]: { ...week.entries[key], ...entry } } }));
  return {
    ...weeks,
    rows,
    isBusy,
    /** What can be done with the week as a whole. */
    action: data && (isBusy || !weeks.isLoading) ? weekAction(data, kind) : undefined,
    edit,
    writeNotes: (row: ShownRow, notes: string) =>
      edit(row, { notes, needsNote: !!kind.marksNote && notes.length < shortestNote }),
    onCopySavePlan: () => data && (rows.length ? save(data) : copy(data)),
    handleSubmit: (request: Request, row: ShownRow) =>
      send(async () => {
        const week = data?.week;
        if (!week || !(await runChecks(requestChecks[request], { row, kind, settings }, { showPlace }))) return;
        if (!(await confirm('Thông báo', 'Bạn có chắc chắn muốn gửi đề xuất thay đổi?'))) return;
        const answer = await deliver(
          week,
          () => ask(request, row),
          (known) => isAsked(known, row, request),
        );
        await finish(answer, request, row.key);
      }),
  };
}
