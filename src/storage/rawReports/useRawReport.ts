import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { byToast, type Told } from '../send/sendReport';
import { isUnderway } from '../send/underway';
import { visitDate } from '../visitRows/visitDate';
import { noteEntry, requests } from '../visits/reportState';
import type { ReportFilter, Source } from './loaders';
import { type OpenReport, openKept, openRealTime } from './openReport';
import { itemUploaded, type ReportStore, removeSentReport, saveJsonData } from './rawReports';
import { type SendReply, UploadDataRaw, UploadDataRaw_Realtime } from './sends';

export interface RawReportOptions<Item> {
  /** The store and its day. Default: those of the visit. */
  store?: ReportStore;
  typeReport?: ReportFilter['typeReport'];
  /**
   * The report is only saved on the server. Every opening loads it, and the screen holds entries until they are sent.
   */
  realtime?: true;
  /** Makes the rows when neither phone nor server has any. */
  seed?: () => Promise<Item[]>;
  /** At each opening the server's copy replaces the phone's. After a failure the phone's stays. */
  fresh?: boolean;
  /** A sent report stays open, so that it can be sent again. After each send the server's copy replaces the phone's. */
  again?: true;
  /** How the user is told the outcome of a send. Default: in toasts. */
  told?: Told;
}

/** The store with the day of its visit. A visit from the history has its own day, while the store has today's. */
export function useVisitedStore(): ReportStore {
  const shop = useAppState((state) => state.shopinfo);
  const visit = useAppState((state) => state.workinfo);
  return (visit.shopId === shop?.shopId ? { shopId: visit.shopId, auditDate: visit.workDate } : shop) ?? {};
}

/** The current menu item's report at a store. Each edit of its rows is saved at once, except with `realtime`. */
export function useRawReport<Item extends object>(options: RawReportOptions<Item> = {}) {
  const { typeReport, realtime, seed, fresh, again, told = byToast } = options;
  const reportId = useAppState((state) => state.kpiinfo.id);
  const visited = useVisitedStore();
  const store = options.store ?? visited;
  const { shopId } = store;
  const day = visitDate(store);
  const ofDay = { shopId, reportId, workDate: day };

  const [report, setReport] = useState<OpenReport<Item>>();
  const latest = useRef(report);
  const show = (next: OpenReport<Item> | undefined) => {
    latest.current = next;
    setReport(next);
  };

  const [isChanged, setChanged] = useState(false);
  useUnsaved(isChanged);

  const changes = useRef(0);
  /** Whether the rows are saved on the phone. */
  const kept = useRef(Promise.resolve(true));
  const load = async (source: Source = fresh ? 'server instead' : 'phone') => {
    const change = ++changes.current;
    const filter = { shopId, reportId, typeReport };
    const isLatest = () => change === changes.current;
    const opening = realtime ? openRealTime<Item>(filter, day) : openKept<Item>(filter, day, source, seed, isLatest);
    const opened = await opening.catch(
      ({ message }: Error): OpenReport<Item> => ({ rows: [], isSent: false, error: `Lỗi: ${message}` }),
    );
    // The user has made an entry or another load has begun, so this result is out of date.
    if (!isLatest()) return;
    if (opened.error) ToastError(opened.error);
    // After a failed reload, rows that only the screen has must stay. The next send has to save them first.
    if (opened.error && !opened.rows.length && latest.current?.rows.length) {
      kept.current = Promise.resolve(false);
      return;
    }
    show({ ...opened, isSent: opened.isSent && !again, error: opened.rows.length ? undefined : opened.error });
    setChanged(false);
  };
  const open = useEffectEvent((..._: unknown[]) => {
    show(undefined);
    void load();
  });
  useEffect(() => {
    open(shopId, reportId, day, typeReport);
    return () => {
      changes.current++;
    };
  }, [shopId, reportId, day, typeReport]);
  const lookAgain = useEffectEvent(() => {
    if (latest.current?.isSent) void load('phone');
  });
  useEffect(() => requests.add(lookAgain), []);

  const keep = () => saveJsonData(shopId, reportId, day, latest.current?.rows ?? []);
  /** Changes the current rows and saves the whole list. Does nothing if the report is sent or being sent. */
  const edit = (change: (rows: Item[]) => Item[]) => {
    const now = latest.current;
    if (!now || now.isSent || isUnderway(ofDay)) return;
    changes.current++;
    show({ ...now, rows: change(now.rows) });
    if (realtime) return setChanged(true);
    void noteEntry(ofDay);
    kept.current = keep();
  };

  /** Changes what is shown, such as the chosen groups. This is saved with the next entry. */
  const put = (change: (rows: Item[]) => Item[]) => {
    const now = latest.current;
    if (now) show({ ...now, rows: change(now.rows) });
  };

  const [busy, run] = useBusy();
  /** Replaces unsent rows by the server's. */
  const reload = () =>
    run(async () => {
      if (!(await checkNetwork())) return ToastError(noNetwork);
      const { isUploaded } = await itemUploaded({ shopId, auditDate: day }, reportId);
      await load(isUploaded === 0 ? 'server instead' : 'phone');
    });

  /**
   * Sends the report. For a realtime one, `data` replaces the rows, or is a function that gets them and returns what to
   * send. Returns the reply, or undefined if nothing was sent.
   */
  const send = async (data?: unknown) => {
    // After a failed load the report is empty. If it were sent, it would count as done.
    if (data === undefined && (!latest.current || latest.current.error)) return;
    let reply: SendReply | undefined;
    await run(async () => {
      const change = changes.current;
      // If the last edit could not be saved, try again: a report must not be sent without the last entries.
      if (!realtime && !(await kept.current) && !(await keep())) return;
      reply = realtime
        ? await UploadDataRaw_Realtime(dataOf(data, latest.current?.rows), store, reportId, told)
        : await UploadDataRaw(store, reportId, told);
      if (statusOf(reply) !== 200) return;
      if (change === changes.current) setChanged(false);
      if (again && !realtime) await removeSentReport(shopId, reportId, day);
      if (!realtime || change === changes.current) await load('phone');
    });
    return reply;
  };

  return { ...report, busy, isChanged, edit, put, load: () => load(), reload, send };
}

const dataOf = <Item>(data: unknown, rows: Item[] | undefined) =>
  data instanceof Function ? data(rows ?? []) : (data ?? rows);
