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

/** What the open screen shows, for an application that was ended under it. */
const TABLE = 'TABLE0';

/** The timesheets of a month. */
export function useMonthSheet() {
  const isOpening = useRef(true);
  const load = async (month: MonthChoice) => {
    const kept = isOpening.current && (await keptRows(month));
    isOpening.current = false;
    return kept || requestRows(month);
  };
  const sheet = usePeriodData<MonthChoice, SheetRow[]>({
    load,
    initialPeriod: monthOf(new Date()),
    onError: alertError,
  });

  const rows = sheet.data;
  useEffect(() => {
    if (rows) void keyValue.set(TABLE, JSON.stringify(rows));
  }, [rows]);
  useEffect(() => () => void keyValue.remove(TABLE), []);
  return sheet;
}

async function keptRows(month: MonthChoice) {
  const rows = listIn<SheetRow>(await keyValue.get(TABLE));
  return rows && areOfMonth(rows, month) && rows;
}

async function requestRows({ year, month }: MonthChoice) {
  if (!(await checkNetwork())) throw new Error('Không có kết nối mạng');
  const reply = await TimeSheetAPI.GetPGTimeSheet(`${year}${String(month).padStart(2, '0')}01`);
  if (statusOf(reply) !== 200) throw new Error(textOf(reply));
  // The choices for a day are at hand when one is opened.
  void masterLists();
  return listIn<SheetRow>(recordIn(reply.data)?.table) ?? [];
}
