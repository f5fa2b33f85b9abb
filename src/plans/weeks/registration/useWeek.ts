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
  keyOf,
  type Request,
  registered,
  type ShownRow,
  shownRows,
} from './rows';
import { weekAction } from './weekAction';

export interface Week {
  weeks: PlanWeek[];
  /** Undefined if the current week is not listed. */
  week?: PlanWeek;
  rows: PgPlanRow[];
  config?: PlanConfig;
  entries: Entries;
  /** The rows are those of the last registered week, and wait to be saved. */
  isCopy?: boolean;
}

const hasEntries = ({ rows, entries, isCopy }: Week) =>
  !!isCopy || rows.some((row) => hasEntry(row, entries[keyOf(row, rows)]));

/** If the configuration cannot be loaded, the week is shown, but cannot be saved. */
const configOf = ({ fromDate, toDate }: PlanWeek) => GetConfigPlan(fromDate, toDate).then(([config]) => config, told);

/** Loads the chosen week, by default the current one. With `isCopy` it has the rows of the last registered week. */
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

/** Combines the newly loaded week with the entries. A copy that the server does not have yet stays. */
function renewed(known: Week, fresh: Omit<Week, 'entries'>): Week {
  const isCopy = known.isCopy && !fresh.rows.length;
  const rows = isCopy ? known.rows : fresh.rows;
  // Without a configuration the week could not be saved.
  const config = fresh.config ?? known.config;
  return { ...fresh, config, rows, isCopy, entries: carried(known.rows, known.entries, rows) };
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
  /** Leads the user to the place that a check has refused. */
  showPlace: (place: Place) => void;
}

/** Loads a week of shifts, keeps what the user enters, and sends it. */
export function useWeek({ kind, settings, navigation, showPlace }: Plan) {
  /** For the next load: the week whose entries it takes over, or whether it copies the last registered week. */
  const next = useRef<{ known?: Week; isCopy?: true }>({});
  const weeks = usePeriodData<PlanWeek | undefined, Week>({
    load: async (chosen) => {
      const { known, isCopy } = next.current;
      next.current = {};
      const fresh = await read(chosen, !!kind.hasConfig, isCopy);
      return known ? renewed(known, fresh) : { ...fresh, entries: {} };
    },
    initialPeriod: undefined,
    onError: ToastError,
    hasEntries,
  });
  const { data } = weeks;
  const [isBusy, run] = useBusy();
  /** The task includes the question, so that a second tap does not ask again. */
  const send = (task: () => Promise<unknown>) => {
    // A field with the focus would take letters even while the screen is blocked.
    Keyboard.dismiss();
    return run(task);
  };
  const isChanged = !!data && hasEntries(data);
  useLeaving({ navigation, hasEntries: isChanged });
  const rows = data ? shownRows(data.rows, data.entries, data.isCopy) : [];

  /** The server may have given rows a `planId` that is unknown here. Without it they would be registered twice. */
  const isOutdated = useRef(false);
  /** Loads the week again with its entries, and returns whether that worked. */
  const renew = async () => {
    const known = weeks.now();
    next.current = { known };
    return !!(await weeks.show(known?.week));
  };
  const finish = async ({ isAccepted, isLost, text }: Answer, sent: Week, request: Request, only?: string) => {
    (isAccepted ? alertNotify : alertError)(text);
    if (!isAccepted && !isLost) return;
    const rest = isAccepted && { ...accepted(sent.rows, sent.entries, request, only), isCopy: false };
    weeks.change((week) => ({ ...week, ...rest }));
    const hasCome = await renew();
    // A lost send may still arrive after the load.
    isOutdated.current ||= isLost || !hasCome;
  };
  const save = () =>
    send(async () => {
      // A user who has left while the week loaded is not asked any more.
      if (isOutdated.current && !((await renew()) && navigation.isFocused())) return;
      const known = weeks.now();
      if (!known?.week) return;
      const going = registered(shownRows(known.rows, known.entries, known.isCopy));
      if (!(await runChecks(weekChecks, { rows: going, kind, settings }, { showPlace }))) return;
      if (!(await confirm('Thông báo', 'Bạn có muốn lưu lịch làm việc không?'))) return;
      await finish(await REGISTERPLAN_SavePlan(known.week.value, going), known, 'shift');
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
    onCopySavePlan: () => data && (rows.length ? save() : copy(data)),
    handleSubmit: (request: Request, row: ShownRow) =>
      send(async () => {
        if (!data || !(await runChecks(requestChecks[request], { row, kind, settings }, { showPlace }))) return;
        if (!(await confirm('Thông báo', 'Bạn có chắc chắn muốn gửi đề xuất thay đổi?'))) return;
        await finish(await ask(request, row), data, request, row.key);
      }),
  };
}
