import { useEffect, useState } from 'react';
import { useFault } from '@/components/form/fault';
import { pickOnwards } from '@/components/pick/PickSheet';
import { runChecks } from '@/core/checks/checks';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useBusy } from '@/core/view/useBusy';
import { removeDraft, writeDraft } from '@/storage/drafts/drafts';
import type { ListRow } from '@/storage/queries/masterLists';
import { type OnlineSellOutRow, SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { checklistOf, withChosen } from './checklist';
import { checks } from './checks';
import {
  type BaseSale,
  bodyOf,
  type Entry,
  emptyEntry,
  entryOf,
  isAmong,
  remember,
  rememberedOf,
  saleOf,
  type Unsent,
} from './entry';
import { type Level, offeredBy, type Products, type Selection, selected, selectionOf } from './selection';

/** What the form stands on. */
export interface SaleData {
  products: Products;
  questions: ListRow[];
  /** The sale that is corrected, or the details of the last one. */
  base?: BaseSale;
  isRemembered: boolean;
  /** The name of the draft, and what it had when the form was opened. */
  draft: string;
  unsent?: Partial<Unsent>;
}

const again = 'Hệ thống đã có một số bán giống như vậy trong hôm nay. Bạn có muốn gửi thêm một số bán nữa?';

export const levels: [level: Level, title: string][] = [
  ['category', 'Ngành hàng'],
  ['segment', 'Phân khúc'],
  ['subSegment', 'Dòng sản phẩm'],
  ['product', 'Sản phẩm'],
];

/** A sale that lies at the server as soon as it is entered. */
export function useOnlineSale(data: SaleData, shopId: number | null | undefined, onSent: () => unknown) {
  const { products, questions, draft, unsent } = data;
  const [base, setBase] = useState(data.base);
  const first = unsent?.sale ?? base;
  const [selection, setSelection] = useState<Selection>(first ? selectionOf(products, first) : {});
  const [checklist, setChecklist] = useState(() => checklistOf(questions, selection.category?.id, first?.customerInfo));
  const [entry, setEntry] = useState(first ? entryOf(first) : emptyEntry);
  const [keeps, setKeeps] = useState(unsent?.keeps ?? data.isRemembered);
  const [isTried, setTried] = useState(unsent?.isTried ?? false);
  const [isChanged, setChanged] = useState(false);
  useEffect(() => {
    const sale = saleOf(selection, entry, checklist);
    if (isChanged) void writeDraft(draft, { sale, keeps, isTried } satisfies Unsent);
  }, [draft, isChanged, selection, entry, checklist, keeps, isTried]);
  const [fault, showPlace] = useFault();

  const edit = (values: Partial<Entry>) => {
    setChanged(true);
    setEntry((old) => ({ ...old, ...values }));
  };

  /** From a level down to the product, as long as the user chooses. */
  const choose = (from: Level) => {
    let now = selection;
    return pickOnwards<(typeof levels)[number], { id: number | null; name: string | null }>(
      levels.find(([level]) => level === from),
      {
        choiceOf: ([level, title]) => ({
          title,
          rows: offeredBy(products, level, now),
          id: 'id',
          name: 'name',
          numbering: ') ',
          searchFor: 'Tìm kiếm sản phẩm',
          chosen: [now[level]?.id],
        }),
        take: ([level], { id }) => {
          const next = selected(products, now, level, id);
          if (next.category?.id !== now.category?.id) setChecklist(checklistOf(questions, next.category?.id));
          setSelection(next);
          setChanged(true);
          now = next;
        },
        after: (level) => levels[levels.indexOf(level) + 1],
      },
    );
  };

  /** The server has the sale; the next one is a sale of its own. */
  const finish = async (text: string) => {
    setChanged(false);
    await removeDraft(draft);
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
    setBase(undefined);
    setTried(false);
    onSent();
    ToastSuccess(text);
  };

  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      if (isTried && !base?.id) {
        const known = await SelloutAPI.GetbyShop(Number(shopId), new Date());
        if (statusOf(known) !== 200) return ToastError(textOf(known));
        const isThere = isAmong(listIn<OnlineSellOutRow>(known.data) ?? [], selection, entry);
        if (isThere && !(await confirm('Chú ý', again, 'Gửi thêm', 'Không'))) return finish('Đã lưu số bán');
      }
      if (!(await runChecks(checks, { entry, selection, checklist, base }, { showPlace }))) return;
      setTried(true);
      setChanged(true);
      const reply = await SelloutAPI.PostSellOut(bodyOf(shopId, selection, entry, checklist, base));
      if (statusOf(reply) !== 200) return ToastError(textOf(reply));
      await finish(textOf(reply));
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
    answer: (row: (typeof checklist)[number]) => {
      setChanged(true);
      setChecklist(withChosen(checklist, row));
    },
    setKeeps,
    send,
  };
}
