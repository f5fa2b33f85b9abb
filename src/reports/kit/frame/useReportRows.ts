import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ToastError } from '@/core/overlay/toasts';
import { isUnderway, UNDERWAY, useUnderway } from '@/storage/send/underway';
import { noteEntry } from '@/storage/visits/reportState';
import type { VisitReport } from './useVisitReport';

interface Options<Row> {
  /** The report that the rows belong to: they are open until it is sent. */
  report: Pick<VisitReport, 'visit' | 'isSent'>;
  load: () => Promise<Row[]>;
  /** A new value loads the rows again, for example after the user has picked other products. */
  version?: unknown;
  /** The column that tells a row from all others. */
  id: keyof Row & string;
  /** Saves changed values of a row in the phone's database. It tells the user itself when that fails. */
  save: (row: Row, values: Partial<Row>) => Promise<unknown>;
}

/**
 * The rows of a report that are kept in a database table. Every entry shows and is saved at once. Nothing can be
 * changed while the report is being sent.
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
  /** Changes made while rows are being loaded. They are applied to the result, which may be older. */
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

  /** Changes what matching rows show. The caller has to save it. */
  const put = (isMeant: (row: Row) => boolean, values: Partial<Row>) => {
    const change = (all: Row[]) => all.map((row) => (isMeant(row) ? { ...row, ...values } : row));
    changes.current?.push(change);
    show(latest.current && change(latest.current));
  };

  /**
   * Marks the report as changed. One that is already sent does not reopen: what it still accepts stays on the phone.
   */
  const note = () => !isSent && void noteEntry(visit);

  /** Changes a value that many rows share, such as a note. `write` saves it in the database. */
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
  /** Changes rows directly in the database, for example to clear them, and then loads them again. */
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
  /** What a form needs to edit the rows. */
  const form = {
    canEdit: () => isFree && !isSent,
    onChange: edit,
    onMark: (row: Row, marks: object) => put((one) => one[id] === row[id], marks),
  };
  return { rows, isFree, edit, put, share, reload, rewrite, form };
}
