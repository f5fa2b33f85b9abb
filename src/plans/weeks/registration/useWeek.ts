import { useRef } from 'react';
import { type Place, runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify, confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { holding, useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import type { Answer } from '@/storage/plans/requests';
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
import { type MenuSettings, requestChecks, weekChecks } from './checks';
import type { WeekKind } from './kinds';
import {
  accepted,
  type Entries,
  type Entry,
  hasEntry,
  keyOf,
  type Request,
  registered,
  runningWeek,
  type ShownRow,
  shownRows,
} from './rows';

export interface Week {
  weeks: PlanWeek[];
  /** Nothing when the running one is not listed. */
  week?: PlanWeek;
  rows: PgPlanRow[];
  config?: PlanConfig;
  entries: Entries;
  /** The rows are those of the last registered week, and wait to be saved. */
  isCopy?: true;
}

const hasEntries = ({ rows, entries, isCopy }: Week) =>
  !!isCopy || rows.some((row) => hasEntry(row, entries[keyOf(row)]));

/** Without it a week is only looked at. */
const configOf = ({ fromDate, toDate }: PlanWeek) =>
  GetConfigPlan(fromDate, toDate).then(
    ([config]) => config,
    ({ message }: Error) => void ToastError(message),
  );

async function read(chosen: PlanWeek | undefined, hasConfig: boolean): Promise<Omit<Week, 'entries'>> {
  const weeks = await GET_ListWeek();
  const week = chosen ? (weeks.find(({ fromDate }) => fromDate === chosen.fromDate) ?? chosen) : runningWeek(weeks);
  if (!week) return { weeks, rows: [] };
  const [rows, config] = await Promise.all([
    V2_REGISTERPLAN_GetByWeek(week.fromDate, week.toDate),
    hasConfig ? configOf(week) : undefined,
  ]);
  return { weeks, week, rows, config };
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
  /** What a reload after a send takes along. */
  const kept = useRef<Entries>({});
  const weeks = usePeriodData<PlanWeek | undefined, Week>({
    load: async (chosen) => {
      const entries = kept.current;
      kept.current = {};
      return { ...(await read(chosen, !!kind.hasConfig)), entries };
    },
    initialPeriod: undefined,
    onError: ToastError,
    hasEntries,
  });
  const { data } = weeks;
  const [isBusy, run] = useBusy();
  const isChanged = !!data && hasEntries(data);
  useUnsaved(isChanged);
  useLeaving({ navigation, hasEntries: isChanged });
  const rows = data ? shownRows(data.rows, data.entries, data.isCopy) : [];

  const finish = async ({ isAccepted, text }: Answer, request: Request, only?: string) => {
    if (!isAccepted) return alertError(text);
    alertNotify(text);
    if (!data) return;
    const rest = accepted(data.rows, data.entries, request, only);
    weeks.change((week) => ({ ...week, ...rest, isCopy: undefined }));
    kept.current = rest.entries;
    await weeks.show(data.week);
  };
  const save = async ({ week }: Week) => {
    const going = registered(rows);
    if (!week || !(await runChecks(weekChecks, { rows: going, kind, settings }, { showPlace }))) return;
    if (!(await confirm('Thông báo', 'Bạn có muốn lưu lịch làm việc không?'))) return;
    await finish(await holding(REGISTERPLAN_SavePlan(week.value, going)), 'shift');
  };
  const copy = async ({ week }: Week) => {
    const question = 'Hệ thống sẽ sao chép lịch làm việc của tuần gần nhất cho tuần này, bạn có muốn sao chép không?';
    if (!week || !(await confirm('Thông báo', question))) return;
    const copied = await V2_REGISTERPLAN_GetCopyPlan(week.fromDate, week.toDate);
    if (!copied.length) return alertNotify('Không Có Dữ Liệu');
    weeks.change((known) => ({ ...known, rows: copied, entries: {}, isCopy: true }));
  };
  const edit = ({ key }: ShownRow, entry: Entry) =>
    weeks.change((week) => ({ ...week, entries: { ...week.entries, [key]: { ...week.entries[key], ...entry } } }));
  return {
    ...weeks,
    rows,
    isBusy,
    edit,
    writeNotes: (row: ShownRow, notes: string) =>
      edit(row, { notes, needsNote: !!kind.marksNote && notes.length < shortestNote }),
    onCopySavePlan: () => run(async () => data && (rows.length ? save(data) : copy(data))),
    handleSubmit: (request: Request, row: ShownRow) =>
      run(async () => {
        if (!(await runChecks(requestChecks[request], { row, kind, settings }, { showPlace }))) return;
        if (!(await confirm('Thông báo', 'Bạn có chắc chắn muốn gửi đề xuất thay đổi?'))) return;
        await finish(await holding(ask(request, row)), request, row.key);
      }),
  };
}
