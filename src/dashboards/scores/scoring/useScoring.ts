import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { mayDrop, useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import {
  DataKPI,
  DataScoreKPI,
  type KPIScoringLists,
  type ScoreKPIGroup,
  UploadScoreKPI,
} from '@/storage/dashboard/kpiRequests';
import { type Chooser, type ChooserState, chooseEmployee, type Scored } from './ChooserSheet';

export type Scoring = ReturnType<typeof useScoring>;

export interface Checklist extends Scored {
  groups: ScoreKPIGroup[];
  /** Something is entered that the server does not have. */
  isChanged?: boolean;
}

interface Plan {
  navigation: Navigation;
  /** What is loaded before an employee is chosen. Without it, there is no checklist at first. */
  first?: Scored;
  byShop: number;
  /** The initial state of the sheet. */
  state: ChooserState;
  chooser: Chooser;
  /** What the screen adds to each group. */
  prepare?: (group: ScoreKPIGroup) => ScoreKPIGroup;
}

const question = [
  'Gửi dữ liệu',
  'Sau khi gửi bảng chấm điểm KPI dữ liệu sẽ khoá, Vui lòng kiểm tra kỹ trước khi xác nhận',
  'Xác nhận',
  'Huỷ',
] as const;

const groupsOf = ({ employee, store, day }: Scored) =>
  dataOrError<ScoreKPIGroup[]>((onGroups) => DataKPI(employee?.employeeId ?? 0, store?.shopId ?? 0, day, onGroups));

/** A supervisor chooses an employee, ticks what they have earned, and sends that. */
export function useScoring({ navigation, first, byShop, chooser, prepare = (group) => group, ...plan }: Plan) {
  const checklist = usePeriodData<Scored | undefined, Checklist>({
    load: async (scored) => {
      if (!scored) return { day: '', groups: [] };
      const groups = await groupsOf(scored);
      return groups && { ...scored, groups: groups.map(prepare) };
    },
    initialPeriod: first,
    onError: ToastError,
  });
  const shown = checklist.data;
  useLeaving({ navigation, hasEntries: !!shown?.isChanged });
  /** Until an employee is chosen, nothing can be entered. */
  const isOpen = !!shown?.employee && !shown.isSent;

  /** The lists by month. They are loaded again after a send, because the scores have changed or may have changed. */
  const lists = useRef(new Map<string, KPIScoringLists>());
  const listsOf = async ({ month = 0, year = 0 }: MonthChoice) => {
    const key = `${month}/${year}`;
    const found =
      lists.current.get(key) ??
      (await dataOrError<KPIScoringLists>((onLists) => DataScoreKPI(byShop, month, year, onLists)));
    if (found) lists.current.set(key, found);
    return found;
  };

  const show = async (scored: Scored) => {
    if (!checklist.now()?.isChanged || (await mayDrop())) await checklist.show(scored);
  };
  const [state, setState] = useState(plan.state);
  const [busy, run] = useBusy();
  const choose = async () => {
    if (busy) return;
    const chosen = await chooseEmployee({
      ...chooser,
      state,
      listsOf,
      onState: (step) => setState((known) => ({ ...known, ...step })),
    });
    if (chosen) await show(chosen);
  };
  const open = useEffectEvent(choose);
  useEffect(() => void open(), []);

  const change = (make: (known: Checklist) => Partial<Checklist>) =>
    checklist.change((known) => ({ ...known, ...make(known) }));
  const changeGroup = (group: ScoreKPIGroup, make: (group: ScoreKPIGroup) => ScoreKPIGroup) =>
    change(({ groups }) => ({ groups: groups.map((one) => (one.groupId === group.groupId ? make(one) : one)) }));

  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      const known = (await confirm(...question)) && checklist.now();
      if (!known) return;
      const { groups, isChanged: _, ...scored } = known;
      const { isAccepted, isLost, text } = await UploadScoreKPI(groups);
      if (isAccepted || isLost) lists.current.clear();
      if (!isAccepted) return ToastError(text);
      ToastSuccess(text);
      change(() => ({ isSent: true, isChanged: false }));
      await checklist.show({ ...scored, isSent: true });
    });
  return {
    /** For `PeriodBody`. */
    checklist,
    isOpen: isOpen && !busy,
    busy,
    canSend: isOpen && !checklist.isLoading,
    choose,
    show,
    send,
    /** Like `changeGroup`, for entries that have to be sent. */
    enter: (group: ScoreKPIGroup, make: (group: ScoreKPIGroup) => ScoreKPIGroup) => {
      changeGroup(group, make);
      change(() => ({ isChanged: true }));
    },
    changeGroup,
    change,
  };
}
