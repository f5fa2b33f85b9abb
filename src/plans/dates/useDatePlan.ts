import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { useFault } from '@/components/form/fault';
import { agrees, type Check, online, type Place, runChecks } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { isOn } from '@/core/format/read';
import { mayDrop, useLeaving, useWayBack } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { useSendOnce } from '@/core/view/useSendOnce';
import { downloadAll, type Report } from '@/storage/download/masterData';
import { APPDOWNLOAD } from '@/storage/menus/downloadMenu';
import { PLANSR_ACTION, SR_PLAN_GETLIST, type SrPlanActionItem } from '@/storage/plans/shiftPlans';
import { accepted, type DatePlan, hasArrived, hasEntries, planOf, renewed } from './datePlan';
import type { Kind } from './kinds';
import { faultOf, filterOf, itemsOf, leaveBack, noticeOf } from './planRequest';
import type { SrPlanMark, SrPlanRow } from './rows';

const mayChange = agrees('Thông báo', 'Bạn có muốn thay đổi lịch làm việc như bên dưới không ?', 'Có', 'Không');
const mayTakeBack = agrees('Thông báo', 'Bạn có muốn gỡ phép ngày không ?', 'Có', 'Không');

/** The stores of the phone follow the plan. */
const bringStores = (tell?: Report) =>
  downloadAll((text, isComplete) => {
    tell?.(text, isComplete);
    emit('RELOADSHOP', isComplete);
  });

/** The plan of a date, from the server and back to it. */
export function useDatePlan(kind: Kind, navigation: Navigation) {
  const read = async (date: string) => planOf(await SR_PLAN_GETLIST<SrPlanRow, SrPlanMark>(filterOf(date, kind)), kind);
  /** What was accepted, for the load that follows. */
  const gone = useRef<DatePlan>(undefined);
  const plan = usePeriodData<string, DatePlan>({
    load: async (date) => {
      const known = gone.current;
      gone.current = undefined;
      const fresh = await read(date);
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
    // A search may hide it.
    plan.change((known) => ({ ...known, search: '' }));
    showPlace(at);
  };
  const isChanged: Check<DatePlan> = (known) => !known.isChanged && { text: kind.nothingChanged, title: 'Chú ý' };
  const isRight: Check<DatePlan> = (known) => {
    const stop = faultOf(known, date, kind);
    return stop && { ...stop, title: 'Chú ý', by: 'toast' };
  };
  const order = kind.asksFirst ? [isChanged, mayChange, isRight] : [isChanged, isRight, mayChange];

  const sendOnce = useSendOnce();
  /** Answers what the server says once it has accepted. */
  const ask = async (items: SrPlanActionItem[], contentMessage: string, isThere: (fresh: DatePlan) => boolean) => {
    const approvers = plan.now()?.rows[0]?.parentList ?? null;
    const { isAccepted, text } = await sendOnce(
      () => PLANSR_ACTION(items, { contentMessage }, approvers),
      async () => isThere(await read(date)),
    );
    if (isAccepted) return text;
    alertError(text);
  };

  const sendPlanChanges = () =>
    run(async () => {
      Keyboard.dismiss();
      fault?.end();
      const checks = [...order, online('toast')];
      const entered = plan.now();
      if (!entered || !(await runChecks(checks, entered, { showPlace: leadTo }))) return;
      await deliver(async () => {
        // What is entered while the question stands belongs to it, too.
        const sent = plan.now() ?? entered;
        const text = await ask(itemsOf(sent, kind), noticeOf(sent), (fresh) => hasArrived(sent, fresh));
        if (text === undefined) return;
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
        const text = await ask(items, notice, ({ rows: [now] }) => !!now && !isOn(now.isUnPlan));
        if (text === undefined) return;
        alertNotify(text);
        await plan.show(date);
        void bringAll();
      });
    });

  const showDate = (chosen: string) => {
    // What is about to go belongs to this date.
    if (busy) return;
    // It is about a row of this date.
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

/** Behind the screen: the stores, then the menus, which may depend on the day. */
async function bringAll() {
  await bringStores((text, isComplete) => (isComplete ? ToastSuccess : ToastError)(text, 'Sync data', 'top'));
  await APPDOWNLOAD.downloadMenu();
}
