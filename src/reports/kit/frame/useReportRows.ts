import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ToastError } from '@/core/overlay/toasts';
import { isUnderway, UNDERWAY, useUnderway } from '@/storage/send/underway';
import { noteEntry } from '@/storage/visits/reportState';
import type { VisitReport } from './useVisitReport';

interface Options<Row> {
  /** The report that the rows belong to: they are open until it is sent. */
  report: Pick<VisitReport, 'visit' | 'isSent'>;
  load: () => Promise<Row[]>;
  /** A change of it loads the rows again, such as another choice of products. */
  version?: unknown;
  /** The column that tells a row from all others. */
  id: keyof Row & string;
  /** Keeps changed values of a row in the phone's file; the user hears from it when that fails. */
  save: (row: Row, values: Partial<Row>) => Promise<unknown>;
}

/**
 * The rows of a report that lie in a table: what is typed shows at once, and is kept at once. While a send is on its way
 * nothing changes.
 */
export function useReportRows<Row extends object>({ report, load, version, id, save }: Options<Row>) {
  const { visit, isSent } = report;
  const [rows, setRows] = useState<Row[]>();
  const latest = useRef(rows);
  const show = (next: Row[] | undefined) => {
    latest.current = next;
    setRows(next);
  };

  const loads = useRef(0);
  /** Made while rows are read: the answer may lack them. */
  const changes = useRef<((rows: Row[]) => Row[])[]>(undefined);
  const [shownVersion, setShownVersion] = useState<unknown>();
  const reload = async () => {
    const turn = ++loads.current;
    const made: typeof changes.current = [];
    changes.current = made;
    const found = await load();
    if (turn !== loads.current) return;
    changes.current = undefined;
    show(made.reduce((all, change) => change(all), found));
    setShownVersion(version);
  };
  const open = useEffectEvent((_: unknown) => void reload());
  useEffect(() => open(version), [version]);

  /** Changes what the rows of a kind show, when the file is written in another way. */
  const put = (isMeant: (row: Row) => boolean, values: Partial<Row>) => {
    const change = (all: Row[]) => all.map((row) => (isMeant(row) ? { ...row, ...values } : row));
    changes.current?.push(change);
    show(latest.current && change(latest.current));
  };

  /** What some reports take once they are sent is for the phone alone, and does not open them again. */
  const note = () => !isSent && void noteEntry(visit);

  /** Keeps what many rows have in common, such as a note; `write` takes it to the phone's file. */
  const share = (isMeant: (row: Row) => boolean, values: Partial<Row>, write: () => unknown) => {
    if (isUnderway(visit)) return;
    put(isMeant, values);
    note();
    void write();
  };
  const edit = (row: Row, values: Partial<Row>) =>
    share(
      (one) => one[id] === row[id],
      values,
      () => save(row, values),
    );
  /** Changes rows in the phone's file alone, such as to empty them, and shows what they are then. */
  const rewrite = async <Result>(write: () => Promise<Result>): Promise<Result | undefined> => {
    if (isUnderway(visit)) {
      ToastError(UNDERWAY);
      return;
    }
    note();
    const result = await write();
    await reload();
    return result;
  };

  const isFree = !useUnderway(visit) && shownVersion === version;
  /** For a form that shows the rows. */
  const form = {
    isOpen: () => isFree && !isSent,
    onChange: edit,
    onMark: (row: Row, marks: object) => put((one) => one[id] === row[id], marks),
  };
  return { rows, isFree, edit, put, share, reload, rewrite, form };
}
