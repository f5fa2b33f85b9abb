import { useLoaded } from '@/core/view/useLoaded';
import { useSelection } from '@/core/view/useSelection';
import { useDraftEntry } from '@/storage/drafts/useDraftEntry';
import { deleteItemSellIn, getDataSellIn, type NamedLine } from '@/storage/sellIn/lines';
import type { ReportVisit } from '@/storage/send/sendReport';
import { type Entry, newOrderNo } from './entry';

/** The lines of a visit, those that are picked out to be deleted, and the one in the form. */
export function useLines(visit: ReportVisit) {
  const { data: lines, reload } = useLoaded(() => getDataSellIn(visit));
  const { entry, open, note, close } = useDraftEntry<Entry>(`${visit.shopId}SELLIN${visit.workDate}`);
  const selection = useSelection<NamedLine>();
  const isSent = ({ isUploaded }: NamedLine) => isUploaded === 1;

  return {
    lines,
    reload,
    entry,
    selection,
    add: () => open({ orderNo: newOrderNo() }),
    press(line: NamedLine) {
      if (!selection.isOn) open(line);
      else if (!isSent(line)) selection.toggle(line);
    },
    hold(line: NamedLine) {
      if (isSent(line)) return;
      if (selection.isOn) selection.end();
      else selection.start([line]);
    },
    async removeChosen() {
      const ids = selection.chosen.map(({ id }) => id);
      selection.start();
      await deleteItemSellIn(ids);
      await reload();
    },
    form: {
      onChange: note,
      onSaved(next: Entry) {
        close();
        open(next);
      },
      onClose() {
        close();
        void reload();
      },
    },
  };
}
