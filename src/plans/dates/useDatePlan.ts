import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { useFault } from '@/components/form/fault';
import { agrees, type Check, online, type Place, runChecks } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { mayDrop, useLeaving, useWayBack } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { downloadAll, type Report } from '@/storage/download/masterData';
import { APPDOWNLOAD } from '@/storage/menus/downloadMenu';
import { PLANSR_ACTION, SR_PLAN_GETLIST, type SrPlanActionItem } from '@/storage/plans/shiftPlans';
import { accepted, type DatePlan, hasEntries, planOf, renewed, waiting } from './datePlan';
import type { Kind } from './kinds';
import { faultOf, filterOf, itemsOf, leaveBack, noticeOf } from './planRequest';
import type { SrPlanMark, SrPlanRow } from './rows';

const mayChange = agrees('Thông báo', 'Bạn có muốn thay đổi lịch làm việc như bên dưới không ?', 'Có', 'Không');
const mayTakeBack = agrees('Thông báo', 'Bạn có muốn gỡ phép ngày không ?', 'Có', 'Không');

/** Updates the stores on the phone, which depend on the plan. */
const bringStores = (tell?: Report) =>
  downloadAll((text, isComplete) => {
    tell?.(text, isComplete);
    emit('RELOADSHOP', isComplete);
  });

/** Loads the plan of a date and sends its changes. */
export function useDatePlan(kind: Kind, navigation: Navigation) {
  /** The accepted plan, from which the next load takes the unsent notes. */
  const gone = useRef<DatePlan>(undefined);
  const plan = usePeriodData<string, DatePlan>({
    load: async (date) => {
      const known = gone.current;
      gone.current = undefined;
      const fresh = planOf(await SR_PLAN_GETLIST<SrPlanRow, SrPlanMark>(filterOf(date, kind)), kind);
      return known ? renewed(known, fresh) : fresh;
    },
    initialPeriod: todayText(),
    onError: ToastError,
    hasEntries,
  });
  const { data, period: date, isLoading } = plan;

  const [busy, run] = useBusy();
  const [isSending, deliver] = useBusy();
  const [isCovered, cover] = useBusy();
  const isUnsaved = !!data && hasEntries(data);
  useLeaving({ navigation, hasEntries: isUnsaved });
  useUnsaved(isSending);
  useWayBack(isCovered, () => undefined);

  const [fault, showPlace] = useFault();
  const leadTo = (at: Place) => {
    // A search may hide the row.
    plan.change((known) => ({ ...known, search: '' }));
    showPlace(at);
  };
  const isChanged: Check<DatePlan> = (known) => !known.isChanged && { text: kind.nothingChanged, title: 'Chú ý' };
  const isRight: Check<DatePlan> = (known) => {
    const stop = faultOf(known, date, kind);
    return stop && { ...stop, title: 'Chú ý', by: 'toast' };
  };
  const order = kind.asksFirst ? [isChanged, mayChange, isRight] : [isChanged, isRight, mayChange];

  const ask = async (items: SrPlanActionItem[], contentMessage: string) => {
    const approvers = plan.now()?.rows[0]?.parentList ?? null;
    const answer = await PLANSR_ACTION(items, { contentMessage }, approvers);
    if (!answer.isAccepted) alertError(answer.text);
    return answer;
  };

  const sendPlanChanges = () =>
    run(async () => {
      Keyboard.dismiss();
      fault?.end();
      const checks = [...order, online('toast')];
      const entered = plan.now();
      if (!entered || !(await runChecks(checks, entered, { showPlace: leadTo }))) return;
      await deliver(async () => {
        // Entries that were made while the question was open are sent, too.
        const sent = plan.now() ?? entered;
        const { isAccepted, isLost, text } = await ask(itemsOf(sent, kind), noticeOf(sent));
        if (isLost) plan.change(waiting);
        if (!isAccepted) return;
        plan.change(accepted);
        if (kind.changesStores) await cover(bringStores);
        else alertNotify(text);
        gone.current = accepted(sent);
        await plan.show(date);
        if (kind.changesStores) alertNotify(text);
      });
    });

  const actionUnPlanOFF = () =>
    run(async () => {
      const day = plan.now()?.rows[0];
      if (!day || (isUnsaved && !(await mayDrop()))) return;
      if (!(await runChecks([mayTakeBack, online('toast')], undefined))) return;
      await deliver(async () => {
        const { items, notice } = leaveBack(day);
        const { isAccepted, text } = await ask(items, notice);
        if (!isAccepted) return;
        alertNotify(text);
        await plan.show(date);
        void bringAll();
      });
    });

  const showDate = (chosen: string) => {
    // The plan that is being sent belongs to the current date.
    if (busy) return;
    // The fault is about a row of the old date.
    fault?.end();
    return plan.choose(async () => chosen);
  };

  return {
    /** For `PeriodBody`. */
    plan,
    busy,
    canSend: !!data && !isLoading,
    isOpen: !isSending,
    isCovered,
    fault,
    showDate,
    sendPlanChanges,
    actionUnPlanOFF,
  };
}

/** Downloads the stores in the background, then the menus, which may depend on the day. */
async function bringAll() {
  await bringStores((text, isComplete) => (isComplete ? ToastSuccess : ToastError)(text, 'Sync data', 'top'));
  await APPDOWNLOAD.downloadMenu();
}
