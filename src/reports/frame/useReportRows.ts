import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isUnderway, type ReportOfDay } from '@/storage/send/underway';
import { noteEntry } from '@/storage/visits/reportState';

interface Options<Row> {
  /** The report that the rows belong to. */
  report: ReportOfDay;
  load: () => Promise<Row[]>;
  /** A change of it loads the rows again, such as after a send. */
  version?: unknown;
  /** The column that tells a row from all others. */
  id: keyof Row & string;
  /** Keeps changed values of a row in the phone's file; the user hears from it when that fails. */
  save: (row: Row, values: Partial<Row>) => Promise<unknown>;
}

/** The rows of a report that lie in a table: what is typed shows at once, and is kept at once. */
export function useReportRows<Row extends object>({ report, load, version, id, save }: Options<Row>) {
  const [rows, setRows] = useState<Row[]>();
  const latest = useRef(rows);
  const show = (next: Row[] | undefined) => {
    latest.current = next;
    setRows(next);
  };

  const loads = useRef(0);
  const reload = async () => {
    const turn = ++loads.current;
    const found = await load();
    if (turn === loads.current) show(found);
  };
  const open = useEffectEvent((_: unknown) => void reload());
  useEffect(() => open(version), [version]);

  /** Changes what the rows of a kind show, when the file is written in another way. */
  const put = (isMeant: (row: Row) => boolean, values: Partial<Row>) =>
    show(latest.current?.map((row) => (isMeant(row) ? { ...row, ...values } : row)));

  const edit = (row: Row, values: Partial<Row>) => {
    if (isUnderway(report)) return;
    put((one) => one[id] === row[id], values);
    void noteEntry(report);
    void save(row, values);
  };
  return { rows, edit, put, reload };
}
