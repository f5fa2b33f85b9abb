import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { visitDate } from '../visitRows/visitDate';
import type { ReportFilter } from './loaders';
import { type OpenReport, openKept, openRealTime } from './openReport';
import { deleteDataRaw, type ReportStore, removeSentReport, saveJsonData } from './rawReports';
import { type SendReply, UploadDataRaw, UploadDataRaw_Realtime } from './sends';

export interface RawReportOptions<Item> {
  /** The store and its day; those of the visit unless given. */
  store?: ReportStore;
  typeReport?: ReportFilter['typeReport'];
  /** The server alone keeps the report: every opening asks it, and entries live in the screen until they are sent. */
  realtime?: true;
  /** Makes the rows when neither phone nor server has any. */
  seed?: () => Promise<Item[]>;
  /** An opening forgets what the phone has, and asks the server; without a network it stays. */
  fresh?: boolean;
  /** A sent report stays open, to be sent again: the server's copy then takes the place of the phone's. */
  again?: true;
}

/** The current menu item's report at a store: its rows, each edit kept at once, until it is sent. */
export function useRawReport<Item extends object>(options: RawReportOptions<Item> = {}) {
  const { typeReport, realtime, seed, fresh, again } = options;
  const shop = useAppState((state) => state.shopinfo);
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  // A visit that was chosen from the history has its own day; the store keeps that of today.
  const visited = visit.shopId === shop?.shopId ? { shopId: visit.shopId, auditDate: visit.workDate } : shop;
  const store = options.store ?? visited ?? {};
  const { shopId } = store;
  const day = visitDate(store);

  const [report, setReport] = useState<OpenReport<Item>>();
  const latest = useRef(report);
  const show = (next: OpenReport<Item> | undefined) => {
    latest.current = next;
    setReport(next);
  };

  const [isChanged, setChanged] = useState(false);
  useUnsaved(isChanged);

  const changes = useRef(0);
  const load = async () => {
    const change = ++changes.current;
    const filter = { shopId, reportId, typeReport };
    const opening = realtime ? openRealTime<Item>(filter, day) : openKept<Item>(filter, day, { seed, fresh });
    const opened = await opening.catch(
      ({ message }: Error): OpenReport<Item> => ({ rows: [], isSent: false, error: `Lỗi: ${message}` }),
    );
    // The user went on, or another load began: this one knows less.
    if (change !== changes.current) return;
    if (opened.error) ToastError(opened.error);
    show({ ...opened, isSent: opened.isSent && !again });
    setChanged(false);
  };
  const open = useEffectEvent((..._: unknown[]) => {
    show(undefined);
    void load();
  });
  useEffect(() => open(shopId, reportId, day, typeReport), [shopId, reportId, day, typeReport]);

  const keep = () => saveJsonData(shopId, reportId, day, latest.current?.rows ?? []);
  const kept = useRef(Promise.resolve(true));
  /** Changes the rows as they are now, and keeps the whole list. */
  const edit = (change: (rows: Item[]) => Item[]) => {
    const now = latest.current;
    if (!now || now.isSent) return;
    changes.current++;
    show({ ...now, rows: change(now.rows) });
    if (realtime) setChanged(true);
    else kept.current = keep();
  };

  const [busy, run] = useBusy();
  /** Forgets what is not sent, and loads again: not without a network, where nothing would come in its place. */
  const reload = () =>
    run(async () => {
      if (!(await checkNetwork())) return ToastError(noNetwork);
      if (!realtime) await deleteDataRaw(shopId, reportId, day);
      await load();
    });

  /** Sends the report, a realtime one as `data` when given. Answers the reply; nothing when there was no send. */
  const send = async (data?: unknown) => {
    // Without a load that succeeded there is nothing to send: an empty report would count as done.
    if (data === undefined && (!latest.current || latest.current.error)) return;
    let reply: SendReply | undefined;
    await run(async () => {
      const change = changes.current;
      // A list that the phone could not keep is tried once more: a report never goes without the last entries.
      if (!realtime && !(await kept.current) && !(await keep())) return;
      reply = realtime
        ? await UploadDataRaw_Realtime(data ?? latest.current?.rows, store, reportId)
        : await UploadDataRaw(store, reportId);
      if (statusOf(reply) !== 200) return;
      if (again && !realtime) await removeSentReport(shopId, reportId, day);
      if (!realtime || change === changes.current) await load();
    });
    return reply;
  };

  return { ...report, busy, edit, load, reload, send };
}
