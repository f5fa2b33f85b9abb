import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { pickOnwards } from '@/components/pick/PickSheet';
import { runChecks } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { saveItemSellIn } from '@/storage/sellIn/lines';
import type { ReportVisit } from '@/storage/send/sendReport';
import { noteEntry } from '@/storage/visits/reportState';
import { choiceOf, chosen, type Level, levelAfter, loadLists } from './cascade';
import { type Entry, entryChecks, lineOf, newOrderNo } from './entry';

export interface LineFormPlan {
  first: Entry;
  visit: ReportVisit;
  /** Hears of every change. */
  onChange: (entry: Entry) => void;
  /** The phone has the line, and the form goes on with this one. */
  onSaved: (next: Entry) => void;
  onClose: () => void;
}

/** A line of an order while it is entered or changed. One after another is entered without leaving the form. */
export function useLineForm({ first, visit, onChange, onSaved, onClose }: LineFormPlan) {
  const { data: lists } = useLoaded(loadLists);
  const [entry, setEntry] = useState(first);
  const latest = useRef(entry);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const show = (next: Entry) => {
    latest.current = next;
    setEntry(next);
  };
  const edit = (values: Entry) => {
    fault?.end();
    show({ ...latest.current, ...values, isChanged: 1 });
    onChange(latest.current);
  };

  const chooseFrom = (level: Level) =>
    lists &&
    pickOnwards<Level, { id: number | null; name: string | null }>(level, {
      choiceOf: (level) => choiceOf(lists, level, latest.current),
      take: (level, item) => edit(chosen(lists, level, item, latest.current)),
      after: (level) => levelAfter(level, latest.current),
    });

  const save = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(entryChecks, { entry: latest.current, visit }, { showPlace }))) return;
      const text = await saveItemSellIn(lineOf(latest.current, visit));
      if (!text) return;
      void noteEntry(visit);
      const next: Entry = latest.current.id ? { ...latest.current, isChanged: undefined } : { orderNo: newOrderNo() };
      show(next);
      onSaved(next);
      ToastSuccess(text);
    });

  const leave = async () => {
    if (busy) return;
    const isChanged = latest.current.isChanged === 1;
    if (isChanged && !(await confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp'))) return;
    onClose();
  };
  return { entry, edit, chooseFrom, save, leave, busy, fault, isOpen: !!lists && !busy };
}
