import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { type Checks, runChecks } from '@/core/checks/checks';
import { useFocus } from '@/core/events/hooks';
import { today } from '@/core/format/dates';
import { useAppState } from '@/core/state/store';
import type { MenuItem, ShopInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { ReportVisit } from '@/storage/send/sendReport';
import { useUnderwayScreen, whileUnderway } from '@/storage/send/underway';
import { checkLockReport } from '@/storage/visits/lock';
import type { Closures } from './status';
import { useSentState } from './useSentState';

/** What a report belongs to. */
export interface ReportOf {
  /** Its menu item, with its settings. */
  menu: Partial<MenuItem>;
  store: Partial<ShopInfo>;
  /** The visit, with the report's id as it travels. */
  visit: ReportVisit;
}

/** What differs between the reports of a visit. */
export interface ReportPlan<Facts> {
  /** The current menu item unless given. */
  menu?: Partial<MenuItem>;
  /** What closes the report beside its having been sent. */
  closedBy?: readonly ('otherDay' | 'lock')[];
  /**
   * For a report that its acceptance does not close: false when it takes more after a send, or what its own rows or the
   * server say; undefined until that is known.
   */
  isSent?: boolean | undefined;
  /** Takes the mark off rows that say they are sent and would not change with it: the manager wants the report again. */
  reopen?: (of: ReportOf) => Promise<unknown>;
  /** Reads what the checks look at and what is sent: once for each of the two. */
  read: (of: ReportOf) => Promise<Facts> | Facts;
  /** In their order, the question to the user (`agrees`) and the test of the network (`online`) among them. */
  checks: Checks<Facts>;
  /** Sends and tells how it went; the report stands still meanwhile. */
  send: (facts: Facts, of: ReportOf) => Promise<unknown>;
}

/** The report of the current menu item in the current visit: what it belongs to, what may be done with it, and its way out. */
export function useVisitReport<Facts>(plan: ReportPlan<Facts>) {
  const { closedBy = ['otherDay'] } = plan;
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const store = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const menu = { ...kpiinfo, ...plan.menu };
  const of: ReportOf = { menu, store, visit: { ...visit, reportId: menu.id } };

  const [isLocked, setLocked] = useState(false);
  useFocus(() => void (closedBy.includes('lock') && checkLockReport(store).then(setLocked)));
  const [busy, run] = useBusy();
  const isUnderway = useUnderwayScreen(of.visit);

  const { isSent, isLoading, look } = useSentState(plan, of, !busy && !isUnderway);
  const isOtherDay = closedBy.includes('otherDay') && visit.workDate !== today();
  const closures: Closures = { isLocked, isClosed: isSent || isOtherDay };

  /** What is entered while photos are kept or a question stands belongs to the send, too. */
  const latest = useRef(plan);
  useEffect(() => {
    latest.current = plan;
  });

  const [fault, showPlace] = useFault();
  const submit = () =>
    run(async () => {
      Keyboard.dismiss();
      fault?.end();
      await photosWritten(of.visit);
      const { checks, read } = latest.current;
      if (!(await runChecks(checks, await read(of), { showPlace }))) return;
      // It is closed before anything can be entered again.
      await whileUnderway(of.visit, async () => {
        const { read, send } = latest.current;
        await send(await read(of), of).finally(look);
      });
    });

  return {
    ...of,
    ...closures,
    isSent,
    isOtherDay,
    /** Whether it is sent is not known yet. */
    isLoading,
    /** Entries are taken. */
    isOpen: !closures.isClosed && !isUnderway,
    busy: busy || isUnderway,
    /** Where a check has found something wanting. */
    fault,
    submit,
  };
}

export type VisitReport = ReturnType<typeof useVisitReport<never>>;
