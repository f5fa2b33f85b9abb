import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import { pickOnwards } from '@/components/pick/PickSheet';
import { runChecks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useDraft } from '@/storage/drafts/useDraft';
import type { ListRow } from '@/storage/queries/masterLists';
import { SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { useSending } from '@/storage/send/underway';
import { checklistOf, withChosen } from './checklist';
import { checks } from './checks';
import { type BaseSale, bodyOf, draftOf, emptyEntry, entryOf, remember, rememberedOf, type Unsent } from './entry';
import { type Level, offeredBy, type Products, selected, selectionOf } from './selection';
import { sendSale, serialsUnderway } from './sendSale';

/** The data that the form needs. */
export interface SaleData {
  products: Products;
  questions: ListRow[];
  /** The sale that is corrected, or the details of the last one. */
  base?: BaseSale;
  isRemembered: boolean;
}

function begunWith({ products, questions }: SaleData, sale?: BaseSale) {
  const selection = sale ? selectionOf(products, sale) : {};
  const checklist = checklistOf(questions, selection.category?.id, sale?.customerInfo);
  return { selection, checklist, ...(sale ? entryOf(sale) : emptyEntry) };
}

/** Reads a draft. Earlier builds saved the sale in the form that the server has. */
function readUnsent(data: SaleData, json: unknown): Partial<Unsent> | undefined {
  const left = recordIn<Unsent & { sale: BaseSale }>(json);
  if (!left?.sale) return left;
  const { sale, ...more } = left;
  return { ...begunWith(data, sale), ...more };
}

export const levels: [level: Level, title: string][] = [
  ['category', 'Ngành hàng'],
  ['segment', 'Phân khúc'],
  ['subSegment', 'Dòng sản phẩm'],
  ['product', 'Sản phẩm'],
];

/** The state of the form for a sale that is sent at once. */
export function useOnlineSale(data: SaleData, shopId: number | null | undefined, onSent: () => unknown) {
  const { products, questions } = data;
  const [{ base, begun }, begin] = useState(() => ({
    base: data.base,
    begun: { ...begunWith(data, data.base), keeps: data.isRemembered },
  }));
  const first = () => begun;
  const draft = useDraft<Unsent>(draftOf(shopId, base), {
    known: base?.id ? begunWith(data, base) : undefined,
    first,
    read: (json) => readUnsent(data, json),
  });
  const sale = draft.value ?? begun;
  const { selection, checklist, keeps, ...entry } = sale;
  const edit = (values: Partial<Unsent>) => void draft.write(values);
  const [fault, showPlace] = useFault();

  /** Asks for one level after another, down to the product, until the user stops choosing. */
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
          const isOther = next.category?.id !== now.category?.id;
          edit({ selection: next, ...(isOther && { checklist: checklistOf(questions, next.category?.id) }) });
          now = next;
        },
        after: (level) => levels[levels.indexOf(level) + 1],
      },
    );
  };

  /** Called after the sale was accepted. The form then starts a new one. */
  const finish = async (text: string) => {
    const next = keeps ? { ...sale, imeI1: '', note: '' } : { ...begunWith(data), keeps };
    await draft.end(next);
    begin({ base: undefined, begun: next });
    await remember({
      isSaveInfo: keeps,
      shopId,
      itemSaveInfo: keeps ? rememberedOf(selection, entry, checklist) : {},
    });
    onSent();
    ToastSuccess(text);
  };

  const [busy, run] = useSending('onlineSale', shopId);
  const send = () =>
    run(async () => {
      const tried = await serialsUnderway(shopId);
      if (!(await runChecks(checks, { entry, selection, checklist, base, tried }, { showPlace }))) return;
      const post = () => SelloutAPI.PostSellOut(bodyOf(shopId, selection, entry, checklist, base));
      const answer = await (base?.id
        ? post()
        : sendSale(shopId, { product: selection.product, entry, checklist }, post));
      // Reload the day's list, so that the user can see there whether the sale has arrived.
      if (answer?.isLost) onSent();
      if (answer?.isAccepted) await finish(answer.text);
      else if (answer) ToastError(answer.text);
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
    answer: (row: (typeof checklist)[number]) => edit({ checklist: withChosen(checklist, row) }),
    setKeeps: (keeps: boolean) => edit({ keeps }),
    send,
  };
}
