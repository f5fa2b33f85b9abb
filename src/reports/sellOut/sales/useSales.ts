import { useState } from 'react';
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import { useDraftEntry } from '@/storage/drafts/useDraftEntry';
import { photosOf } from '@/storage/photos/photoReads';
import { deletePhotoByList } from '@/storage/photos/photoWrites';
import { getNOSELLSO } from '@/storage/queries/products';
import { deleteSale, getResSellOut, type Sale, SELLOUTContext } from '@/storage/sellOut/sales';
import type { ReportVisit } from '@/storage/send/sendReport';
import { loadCatalogue } from './catalogue';
import { type Kept, newEntry } from './entry';
import type { Entry } from './fields';
import { OLD_DAY } from './sending';

/** Photos of an invoice without a sale would keep the report waiting. */
const dropPhotos = async (guid: unknown, { shopId }: ReportVisit) =>
  deletePhotoByList(await photosOf({ guid: String(guid), shopId, verification: false, unsent: 'record' }));

/** The sales of a visit, and the one that is being entered: it outlasts a camera that takes the phone's memory. */
export function useSales(visit: ReportVisit) {
  const { data: catalogue } = useLoaded(loadCatalogue);
  const { data: sales, reload } = useLoaded(async () => ({
    rows: await getResSellOut(visit),
    total: await SELLOUTContext.TotalSellOut(visit),
    mayBeNone: (await getNOSELLSO()).length > 0,
  }));
  const { entry, open, note, close } = useDraftEntry<Entry>(`${visit.shopId}SELLOUT${visit.workDate}`);
  const [kept, keep] = useState<Kept>({ isOn: false, sale: {} });

  return {
    catalogue,
    sales,
    reload,
    entry,
    kept,
    keep,
    add: (mayBeLate: boolean) => {
      if (visit.workDate !== today() && !mayBeLate) return ToastError(OLD_DAY);
      if (!catalogue) return;
      const first = newEntry(catalogue, visit, kept);
      open(first);
      note(first);
    },
    edit: (sale: Sale) => open({ ...(sale as Entry) }),
    noteDraft: note,
    close: async (isSaved: boolean) => {
      close();
      if (!isSaved && !entry?.sellId) await dropPhotos(entry?.guiId, visit);
      await reload();
    },
    remove: async (sale: Sale) => {
      if (await deleteSale(sale)) await dropPhotos(sale.guiId, visit);
      await reload();
    },
    /** Nothing was sold. */
    sayNone: async () => {
      if (visit.workDate !== today()) return;
      await SELLOUTContext.NoSell(visit, ({ messeger }) => ToastSuccess(messeger));
      await reload();
    },
  };
}
