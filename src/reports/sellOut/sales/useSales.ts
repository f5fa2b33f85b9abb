import { useState } from 'react';
import type { Checks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import { getNOSELLSO } from '@/storage/queries/products';
import { correctSale, deleteSale, getResSellOut, type Sale, SELLOUTContext } from '@/storage/sellOut/sales';
import { dropPhotos } from '@/storage/send/namedPhotos';
import type { ReportVisit } from '@/storage/send/sendReport';
import { noteEntry } from '@/storage/visits/reportState';
import { useRecords } from '../../kit/records/useRecords';
import { loadCatalogue } from './catalogue';
import { type Kept, newEntry, saleOf } from './entry';
import { type EntryFacts, entryIsRight } from './entryRules';
import type { Entry, Settings } from './fields';
import { addSale, code, noteInStore, OLD_DAY } from './sending';

const checks: Checks<EntryFacts & { visit: ReportVisit }> = [
  ({ visit }) => visit.workDate !== today() && { text: OLD_DAY, by: 'toast' },
  ({ fields }) => !fields.length && {},
  entryIsRight,
];

/** Drops the photos of a sale's invoice. Without the sale, they would keep the report open. */
const dropInvoice = ({ guiId }: Sale, { shopId }: ReportVisit) =>
  dropPhotos({ guid: String(guiId), shopId, verification: false });

type Facts = Pick<EntryFacts, 'fields' | 'settings'> & { visit: ReportVisit };

/** The sales of a visit. */
export function useSales(visit: ReportVisit, settings: Settings) {
  const { data: catalogue } = useLoaded(loadCatalogue);
  const { data: mayBeNone } = useLoaded(async () => (await getNOSELLSO()).length > 0);
  const [total, setTotal] = useState(0);
  const [kept, onKeep] = useState<Kept>({ isOn: false, sale: {} });
  const { remove, ...records } = useRecords<Sale, Entry, Facts>({
    visit,
    code,
    load: async () => {
      setTotal(await SELLOUTContext.TotalSellOut(visit));
      return getResSellOut(visit);
    },
    id: 'sellId',
    isSent: ({ upload }) => upload === 1,
    checks,
    facts: { fields: catalogue?.fields ?? [], settings, visit },
    keep: async (entry, ending) => {
      const sale = saleOf(entry, visit);
      const isKept = entry.sellId ? await correctSale(entry.sellId, sale) : await addSale(sale, visit, ending);
      if (!isKept) return false;
      void noteInStore(visit);
      onKeep({ ...kept, sale: kept.isOn ? sale : {} });
      ToastSuccess('Đã lưu', 'Thông báo', 'top');
      return true;
    },
  });

  return {
    ...records,
    catalogue,
    mayBeNone,
    total,
    kept,
    onKeep,
    add: (mayBeLate: boolean) => {
      if (visit.workDate !== today() && !mayBeLate) return ToastError(OLD_DAY);
      if (catalogue) records.open(newEntry(catalogue, visit, kept));
    },
    remove: (sale: Sale) =>
      void remove([sale], async () => {
        if (!(await deleteSale(sale))) return false;
        void noteInStore(visit);
        return dropInvoice(sale, visit);
      }),
    /** Saves that nothing was sold. */
    sayNone: async () => {
      if (visit.workDate !== today()) return;
      await SELLOUTContext.NoSell(visit, async ({ messeger }) => {
        await noteEntry(visit);
        void noteInStore(visit);
        ToastSuccess(messeger);
      });
      await records.reload();
    },
  };
}
