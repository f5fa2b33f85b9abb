import { useEffect, useRef } from 'react';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { listIn, recordIn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import { alertError } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { usePeriodData } from '@/core/view/usePeriodData';
import { keyValue } from '@/platform/keyValue';
import { masterLists } from '../masterLists';
import { TimeSheetAPI } from '../TimeSheetAPI';
import { areOfMonth, type SheetRow } from './monthRows';

/**
 * The rows of the open screen. If the phone ends the application, they are shown again within an hour after they were
 * loaded.
 */
const TABLE = 'TABLE0';
const hour = 3_600_000;

interface Kept {
  toldAt: number;
  rows: SheetRow[];
}

/** The timesheets of a month. */
export function useMonthSheet() {
  const isOpening = useRef(true);
  const toldAt = useRef(0);
  const load = async (month: MonthChoice) => {
    const kept = isOpening.current && (await keptOf(month));
    isOpening.current = false;
    const rows = kept ? kept.rows : await requestRows(month);
    toldAt.current = kept ? kept.toldAt : Date.now();
    return rows;
  };
  const sheet = usePeriodData<MonthChoice, SheetRow[]>({
    load,
    initialPeriod: monthOf(new Date()),
    onError: alertError,
  });

  const rows = sheet.data;
  useEffect(() => {
    if (rows) void keyValue.set(TABLE, JSON.stringify({ toldAt: toldAt.current, rows }));
  }, [rows]);
  useEffect(() => () => void keyValue.remove(TABLE), []);
  return sheet;
}

async function keptOf(month: MonthChoice): Promise<Kept | false> {
  const kept = recordIn<Kept>(await keyValue.get(TABLE));
  const rows = listIn<SheetRow>(kept?.rows) ?? [];
  const toldAt = Number(kept?.toldAt);
  return Math.abs(Date.now() - toldAt) < hour && areOfMonth(rows, month) && { toldAt, rows };
}

/** Loads the timesheets of a month. Throws an error with the text for the user. */
export async function requestRows({ year, month }: MonthChoice) {
  if (!(await checkNetwork())) throw new Error('Không có kết nối mạng');
  const reply = await TimeSheetAPI.GetPGTimeSheet(`${year}${String(month).padStart(2, '0')}01`);
  if (statusOf(reply) !== 200) throw new Error(textOf(reply));
  // Loads the shifts before the user opens a day.
  void masterLists();
  return listIn<SheetRow>(recordIn(reply.data)?.table) ?? [];
}
