import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { pickOne } from '@/components/pick/PickSheet';
import { runChecks } from '@/core/checks/checks';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useBusy } from '@/core/view/useBusy';
import type { ListRow } from '@/storage/queries/masterLists';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { checklistOf, withChosen } from './checklist';
import { checks } from './checks';
import { type BaseSale, bodyOf, type Entry, emptyEntry, entryOf, remember, rememberedOf } from './entry';
import { type Level, offeredBy, type Products, type Selection, selected, selectionOf } from './selection';

/** What the form stands on. */
export interface SaleData {
  products: Products;
  questions: ListRow[];
  /** The sale that is corrected, or the details of the last one. */
  base?: BaseSale;
  isRemembered: boolean;
}

export const levels: [level: Level, title: string][] = [
  ['category', 'Ngành hàng'],
  ['segment', 'Phân khúc'],
  ['subSegment', 'Dòng sản phẩm'],
  ['product', 'Sản phẩm'],
];

/** A sale that lies at the server as soon as it is entered. */
export function useOnlineSale(data: SaleData, shopId: number | null | undefined, onSent: () => unknown) {
  const { products, questions } = data;
  const [base, setBase] = useState(data.base);
  const [selection, setSelection] = useState<Selection>(base ? selectionOf(products, base) : {});
  const [checklist, setChecklist] = useState(() => checklistOf(questions, selection.category?.id, base?.customerInfo));
  const [entry, setEntry] = useState(base ? entryOf(base) : emptyEntry);
  const [keeps, setKeeps] = useState(data.isRemembered);
  const [fault, showPlace] = useFault();

  const edit = (values: Partial<Entry>) => setEntry((old) => ({ ...old, ...values }));

  /** From a level down to the product, as long as the user chooses. */
  const choose = async (from: Level) => {
    let now = selection;
    for (const [level, title] of levels.slice(levels.findIndex(([name]) => name === from))) {
      const rows: readonly { id: number | null; name: string | null }[] = offeredBy(products, level, now);
      // Not every product has all classes.
      if (!rows.length) continue;
      const chosen = [now[level]?.id];
      const searchFor = 'Tìm kiếm sản phẩm';
      const row = await pickOne({ title, rows, id: 'id', name: 'name', numbering: ') ', searchFor, chosen });
      if (!row) return;
      const next = selected(products, now, level, row.id);
      if (next.category?.id !== now.category?.id) setChecklist(checklistOf(questions, next.category?.id));
      setSelection(next);
      now = next;
    }
  };

  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      if (!(await runChecks(checks, { entry, selection, checklist, base }, { showPlace }))) return;
      const reply = await SelloutAPI.PostSellOut(bodyOf(shopId, selection, entry, checklist, base));
      if (statusOf(reply) !== 200) return ToastError(textOf(reply));
      await remember({
        isSaveInfo: keeps,
        shopId,
        itemSaveInfo: keeps ? rememberedOf(selection, entry, checklist) : {},
      });
      if (!keeps) {
        setSelection({});
        setChecklist([]);
      }
      setEntry(keeps ? { ...entry, imeI1: '', note: '' } : emptyEntry);
      // The next one is a sale of its own.
      setBase(undefined);
      onSent();
      ToastSuccess(textOf(reply));
    });

  return {
    selection,
    checklist,
    entry,
    keeps,
    busy,
    fault,
    edit,
    choose,
    answer: (row: (typeof checklist)[number]) => setChecklist(withChosen(checklist, row)),
    setKeeps,
    send,
  };
}
