import { pickOnwards } from '@/components/pick/PickSheet';
import type { RecordForm } from '@/components/record/useRecordForm';
import type { ReportVisit } from '@/storage/send/sendReport';
import { type Catalogue, chosen, type Item, itemsOf, type Level, levelAfter } from './catalogue';
import type { Kept } from './entry';
import type { Entry, Field, Settings } from './fields';
import { chooseSaleDay } from './SaleDaySheet';

export interface SaleFormPlan {
  form: RecordForm<Entry>;
  catalogue: Catalogue;
  settings: Settings;
  visit: ReportVisit;
  kept: Kept;
  onKeep: (kept: Kept) => void;
}

export type SaleFormState = ReturnType<typeof useSaleForm>;

/** The state of the form for a sale, with functions that ask for its levels and its day. */
export function useSaleForm({ form, ...plan }: SaleFormPlan) {
  const { catalogue, settings } = plan;
  const { now, edit } = form;

  /** Asks for one level after another until the user stops choosing. */
  const chooseFrom = (first: Field | undefined) =>
    pickOnwards<Field, Item>(first, {
      choiceOf: (field) => ({
        title: field.name,
        rows: itemsOf(catalogue, field, now()),
        id: 'id',
        name: 'name',
        numbering: '. ',
        searchFor: field.key === 'products' ? 'Tìm kiếm sản phẩm' : undefined,
      }),
      take: ({ key }, item) => edit(chosen(catalogue, key as Level, item)),
      after: ({ key }) => levelAfter(catalogue, key, now(), settings),
    });

  const chooseDay = async ({ key, name }: Field) => {
    const reportDate = await chooseSaleDay({ title: name, day: now().reportDate, ofMonth: settings.isLockMonth });
    if (!reportDate) return;
    edit({ reportDate });
    const isNew = !now().sellId && !now().productId;
    if (isNew) await chooseFrom(levelAfter(catalogue, key, now(), settings));
  };
  return { ...plan, ...form, isOpen: !form.busy, chooseFrom, chooseDay };
}
