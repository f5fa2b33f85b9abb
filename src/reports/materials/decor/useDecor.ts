import { useEffect, useEffectEvent } from 'react';
import { listIn } from '@/core/format/read';
import { navigationRef } from '@/core/navigation/navigation';
import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { removeOne } from '@/core/view/doubleTap';
import { useBusy } from '@/core/view/useBusy';
import { uuid } from '@/platform/uuid';
import { useDraft } from '@/storage/drafts/useDraft';
import { draftOfDay, useDraftReport } from '@/storage/drafts/useDraftReport';
import { REPORT } from '@/storage/rawReports/REPORT';
import { dropPhotos } from '@/storage/send/namedPhotos';
import type { ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries } from '@/storage/visits/reportState';
import { enterDecor, type OpenEntry } from './AddItem';
import {
  allSent,
  type Decor,
  type DecorItem,
  decorIn,
  decorOf,
  type Entry,
  entriesOf,
  filledItems,
  unsentEntries,
  withEntries,
  withEntry,
  withoutUnsent,
} from './entries';

async function askDecor({ shopId }: ReportVisit): Promise<Decor | undefined> {
  if (!shopId) {
    MessageInfo('Chưa lấy được thông tin cửa hàng');
    navigationRef.goBack();
    return;
  }
  const reply = await REPORT.GetDecor(shopId);
  const items = statusOf(reply) === 200 && listIn<DecorItem>(reply.data);
  if (items) {
    ToastSuccess(textOf(reply));
    return decorOf(items);
  }
  ToastError(statusOf(reply) === 200 ? 'Lỗi truy cập API' : textOf(reply));
}

const isSame = (one: DecorItem, other: DecorItem) => one.type === other.type && one.itemCode === other.itemCode;

/** The shelves and decorations that a store may have, with the sizes that were entered on a day. */
export function useDecor(visit: ReportVisit) {
  const name = draftOfDay(visit, 'DECOR');
  const { content, edit, keep, ...report } = useDraftReport<Decor>({
    visit,
    name,
    read: decorIn,
    first: () => askDecor(visit),
    isServed: true,
    dataOf: filledItems,
    sent: (decor) => withEntries(decor, allSent),
  });

  /** Changes the entries. The photos of unsent entries that are removed are deleted, too. */
  const change = async (make: (decor: Decor) => Decor) => {
    let gone: Entry[] = [];
    let left: Entry[] | undefined;
    edit((now) => {
      const next = make(now);
      left = unsentEntries(next);
      const kept = new Set(left.map(({ guiId }) => guiId));
      gone = unsentEntries(now).filter(({ guiId }) => !kept.has(guiId));
      return next;
    });
    if (left?.length === 0) await forgetEntries(visit);
    await Promise.all(gone.map(({ guiId: guid }) => dropPhotos({ guid })));
  };
  const changeItem = (item: DecorItem, make: (entries: Entry[]) => Entry[]) =>
    change((decor) => withEntries(decor, (entries, one) => (isSame(one, item) ? make(entries) : entries)));

  const draft = useDraft<OpenEntry>(`${name} ENTRY`);
  const [, once] = useBusy();
  const show = async ({ item, place, entry }: OpenEntry) => {
    await enterDecor({
      item,
      place,
      entry,
      note: (next: Entry) => void draft.write({ item, place, entry: next }),
      // Ends the draft before the form has closed: if the application ended in between, the entry could be added twice.
      save: async (next: Entry) => {
        await changeItem(item, (entries) => withEntry(entries, place, next));
        await draft.end();
      },
    });
    await draft.end();
  };
  const reopen = useEffectEvent(() => draft.value && void once(() => show(draft.value as OpenEntry)));
  const isLeft = !!content && draft.isBegun;
  useEffect(() => {
    if (isLeft) reopen();
  }, [isLeft]);

  const open = (item: DecorItem, index: number) =>
    once(async () => {
      const entry = { ...entriesOf(item)[index] };
      if (!entry.guiId) {
        entry.guiId = uuid();
        // Save the guid now, so that photos are found again even if nothing else is entered.
        keep((decor) =>
          withEntries(decor, (entries, one) => (isSame(one, item) ? entries.with(index, entry) : entries)),
        );
      }
      await show({ item, place: index, entry });
    });

  const remove = (item: DecorItem, entryIndex: number) =>
    removeOne(() => changeItem(item, (entries) => entries.filter((_, index) => index !== entryIndex)));

  return {
    ...report,
    decor: content,
    open,
    remove,
    clear: () => change((decor) => withEntries(decor, withoutUnsent)),
    /** Replaces all entries by the server's current items. */
    renew: async () => {
      const decor = await askDecor(visit);
      if (decor) await change(() => decor);
    },
  };
}
