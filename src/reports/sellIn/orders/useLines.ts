import { ToastSuccess } from '@/core/overlay/toasts';
import { useSelection } from '@/core/view/useSelection';
import { deleteItemSellIn, getDataSellIn, type NamedLine, saveItemSellIn } from '@/storage/sellIn/lines';
import type { ReportVisit } from '@/storage/send/sendReport';
import { useRecords } from '../../kit/records/useRecords';
import { type Entry, entryChecks, lineOf, newOrderNo } from './entry';

const newLine = (): Entry => ({ orderNo: newOrderNo() });

const isSent = ({ isUploaded }: NamedLine) => isUploaded === 1;

/** The lines of a visit, and the selection of those to delete. */
export function useLines(visit: ReportVisit) {
  const { open, remove, ...records } = useRecords<NamedLine, Entry, { visit: ReportVisit }>({
    visit,
    code: 'SELLIN',
    load: () => getDataSellIn(visit),
    id: 'id',
    isSent,
    checks: entryChecks,
    facts: { visit },
    keep: async (entry, ending) => {
      const text = await saveItemSellIn(lineOf(entry, visit), ending);
      if (text) ToastSuccess(text);
      return text;
    },
    // After a new line, the form stays open for the next one.
    next: (kept) => (kept.id ? kept : newLine()),
  });
  const selection = useSelection<NamedLine>();
  return {
    ...records,
    selection,
    add: () => open(newLine()),
    press(line: NamedLine) {
      if (!selection.isOn) open(line);
      else if (!isSent(line)) selection.toggle(line);
    },
    hold(line: NamedLine) {
      if (isSent(line)) return;
      if (selection.isOn) selection.end();
      else selection.start([line]);
    },
    removeChosen: () =>
      remove(selection.chosen, () => {
        selection.start();
        return deleteItemSellIn(selection.chosen.map(({ id }) => id));
      }),
  };
}
