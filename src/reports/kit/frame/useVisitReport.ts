import { useEffect, useEffectEvent, useState } from 'react';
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
import { isAskedAgain as isReportAsked, requests } from '@/storage/visits/reportState';
import type { Closures } from './status';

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
  /** As the report's own rows and photos say; nothing until they are read. */
  isSent: boolean | undefined;
  /** Takes the mark off sent rows that would not change with it: the manager wants the report again. */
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
  const { closedBy = ['otherDay'], isSent = true, read, checks, send } = plan;
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const store = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const menu = { ...kpiinfo, ...plan.menu };
  const of: ReportOf = { menu, store, visit: { ...visit, reportId: menu.id } };

  const [isLocked, setLocked] = useState(false);
  useFocus(() => void (closedBy.includes('lock') && checkLockReport(store).then(setLocked)));
  const [busy, run] = useBusy();
  const isUnderway = useUnderwayScreen(of.visit);
  const stands = plan.isSent === true && !busy && !isUnderway;
  const [isAskedAgain, setAsked] = useState(false);
  const look = useEffectEvent(async () => {
    const isAsked = stands && (await isReportAsked(of.visit));
    if (isAsked) await plan.reopen?.(of);
    setAsked(isAsked);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a report that comes to rest has a new answer
  useEffect(() => void look(), [stands]);
  useEffect(() => requests.add(() => void look()), []);

  const closures: Closures = {
    isLocked,
    isSent: isSent && !isAskedAgain,
    isOtherDay: closedBy.includes('otherDay') && visit.workDate !== today(),
  };

  const [fault, showPlace] = useFault();
  const submit = () =>
    run(async () => {
      Keyboard.dismiss();
      fault?.end();
      await photosWritten(of.visit);
      if (!(await runChecks(checks, await read(of), { showPlace }))) return;
      await whileUnderway(of.visit, async () => send(await read(of), of));
    });

  return {
    ...of,
    ...closures,
    /** Entries are taken. */
    isOpen: !closures.isSent && !closures.isOtherDay && !isUnderway,
    busy: busy || isUnderway,
    /** Where a check has found something wanting. */
    fault,
    submit,
  };
}

export type VisitReport = ReturnType<typeof useVisitReport<never>>;
