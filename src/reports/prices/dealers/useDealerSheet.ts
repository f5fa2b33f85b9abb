import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFault } from '@/components/form/fault';
import { leaveNumber } from '@/components/number/useRowInput';
import { runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { mayDrop, useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { UploadPriceCompetitorDealer } from '@/storage/prices/dealerPrices';
import { chooseDealer } from './DealerSheet';
import { brandsOf, changed, checks, emptied, hasEntries, type PriceRow, type Sheet, sheetOf } from './sheet';

const noSheet = sheetOf({ dealerCode: '', dealerNameTitle: '' });

/** The sheet of the chosen chain. Entries are only in memory until they are sent. */
export function useDealerSheet(navigation: Navigation) {
  const [day, setDay] = useState(today);
  const [sheet, setSheet] = useState<Sheet>();
  const latest = useRef(sheet);
  const isUnsaved = !!sheet && hasEntries(sheet);
  useLeaving({ navigation, hasEntries: isUnsaved });
  const show = (next: Sheet | undefined) => {
    latest.current = next;
    setSheet(next);
  };
  const change = (make: (sheet: Sheet) => PriceRow[]) =>
    latest.current && show({ ...latest.current, rows: make(latest.current) });
  const changeRow = (row: PriceRow, make: (row: PriceRow) => PriceRow) =>
    change(({ rows }) => rows.map((one) => (one.productId === row.productId ? make(one) : one)));

  const choose = async () => {
    let picked = day;
    const onDay = (next: number) => {
      picked = next;
    };
    const chosen = await chooseDealer({ day, sheet: latest.current, onDay });
    if (!chosen && picked === day) return;
    if (latest.current && hasEntries(latest.current) && !(await mayDrop())) return;
    // If only the day was changed, no chain is chosen. The open sheet then closes, because it belongs to the old day.
    setDay(picked);
    show(chosen);
  };
  const begin = useEffectEvent(() => void choose());
  useEffect(() => begin(), []);

  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      if (leaveNumber()) return;
      fault?.end();
      if (!(await runChecks(checks, latest.current ?? noSheet, { showPlace })) || !latest.current) return;
      const { accepted, text } = await UploadPriceCompetitorDealer(brandsOf(latest.current));
      if (!accepted) return ToastError(text);
      show(undefined);
      ToastSuccess(text, 'Thông báo', 'top');
      void choose();
    });

  return {
    sheet,
    day,
    choose,
    send,
    busy,
    fault,
    clear: async () => change(emptied),
    form: {
      canEdit: () => !busy && !sheet?.isSent,
      onChange: (row: PriceRow, values: Partial<PriceRow>) => changeRow(row, (one) => changed(one, values)),
      onMark: (row: PriceRow, marks: object) => changeRow(row, (one) => ({ ...one, ...marks })),
    },
  };
}
