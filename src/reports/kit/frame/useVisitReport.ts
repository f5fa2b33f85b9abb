import { useEffect, useRef, useState } from 'react';
import { useFault } from '@/components/form/fault';
import { leaveNumber } from '@/components/number/useRowInput';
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

/** The menu item, the store and the visit that a report belongs to. */
export interface ReportOf {
  /** The report's menu item, which holds its settings. */
  menu: Partial<MenuItem>;
  store: Partial<ShopInfo>;
  /** The visit, with the id under which the report is sent. */
  visit: ReportVisit;
}

/** What differs between the reports of a visit. */
export interface ReportPlan<Facts> {
  /** Replaces values of the current menu item. */
  menu?: Partial<MenuItem>;
  /** What closes the report besides being sent. Default: another day. */
  closedBy?: readonly ('otherDay' | 'lock')[];
  /**
   * Only for reports that decide themselves whether they are sent. False for one that accepts entries after a send;
   * undefined until the state is known. Without this member, a report is sent once the server has accepted it.
   */
  isSent?: boolean | undefined;
  /**
   * Called when the manager wants a sent report again. Removes the sent mark from rows that could not be changed
   * otherwise.
   */
  reopen?: (of: ReportOf) => Promise<unknown>;
  /** Reads what is checked and sent. It runs twice: before the checks and again before the send. */
  read: (of: ReportOf) => Promise<Facts> | Facts;
  /** Run in this order. They include the question to the user (`agrees`) and the test of the network (`online`). */
  checks: Checks<Facts>;
  /** Sends the report and tells the user how it went. Nothing can be entered meanwhile. */
  send: (facts: Facts, of: ReportOf) => Promise<unknown>;
}

/** The report of the current menu item in the current visit: its state, and `submit`, which checks and sends it. */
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

  /**
   * Entries made while photos are being saved or a question is open are sent too, so `submit` reads the latest plan.
   */
  const latest = useRef(plan);
  useEffect(() => {
    latest.current = plan;
  });

  const [fault, showPlace] = useFault();
  const submit = () =>
    run(async () => {
      // Otherwise the report would be sent without a number that the user has typed.
      if (leaveNumber()) return;
      fault?.end();
      await photosWritten(of.visit);
      const { checks, read } = latest.current;
      if (!(await runChecks(checks, await read(of), { showPlace }))) return;
      // The sent state is read within the send: an accepted report closes before anything else can be entered.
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
    /** It is not known yet whether the report is sent. */
    isLoading,
    /** Entries can be made. */
    isOpen: !closures.isClosed && !isUnderway,
    busy: busy || isUnderway,
    /** The place in the form where the last check found a problem. */
    fault,
    submit,
  };
}

export type VisitReport = ReturnType<typeof useVisitReport<never>>;
