import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { pickOnwards } from '@/components/pick/PickSheet';
import { runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { photosWritten } from '@/storage/photos/photoChanges';
import { getPhotosByGuiId } from '@/storage/photos/photoReads';
import { correctSale, SellOutInsert } from '@/storage/sellOut/sales';
import type { ReportVisit } from '@/storage/send/sendReport';
import { noteEntry } from '@/storage/visits/reportState';
import { type Catalogue, chosen, type Item, itemsOf, type Level, levelAfter } from './catalogue';
import { chooseSaleDay } from './DaySheet';
import { type Kept, saleOf } from './entry';
import { entryIsRight } from './entryRules';
import type { Entry, Field, Settings } from './fields';
import { OLD_DAY } from './sending';

export interface SaleFormPlan {
  first: Entry;
  catalogue: Catalogue;
  settings: Settings;
  visit: ReportVisit;
  kept: Kept;
  onKeep: (kept: Kept) => void;
  /** Hears of every change. */
  onChange: (entry: Entry) => void;
  onClose: (isSaved: boolean) => void;
}

export type SaleFormState = ReturnType<typeof useSaleForm>;

/** A sale while it is entered or corrected. */
export function useSaleForm(plan: SaleFormPlan) {
  const { catalogue, settings, visit, kept, onKeep, onChange, onClose } = plan;
  const [entry, setEntry] = useState(plan.first);
  const latest = useRef(entry);
  const [fault, showPlace] = useFault();
  const edit = (values: Entry) => {
    fault?.end();
    latest.current = { ...latest.current, ...values, isChanged: 1 };
    setEntry(latest.current);
    onChange(latest.current);
  };

  /** Level by level, as long as the user chooses. */
  const chooseFrom = (first: Field | undefined) =>
    pickOnwards<Field, Item>(first, {
      choiceOf: (field) => ({
        title: field.name,
        rows: itemsOf(catalogue, field, latest.current),
        id: 'id',
        name: 'name',
        numbering: '. ',
        searchFor: field.key === 'products' ? 'Tìm kiếm sản phẩm' : undefined,
      }),
      take: ({ key }, item) => edit(chosen(catalogue, key as Level, item)),
      after: ({ key }) => levelAfter(catalogue, key, latest.current, settings),
    });

  const chooseDay = async ({ key, name }: Field) => {
    const reportDate = await chooseSaleDay({
      title: name,
      day: latest.current.reportDate,
      ofMonth: settings.isLockMonth,
    });
    if (!reportDate) return;
    edit({ reportDate });
    const isNew = !latest.current.sellId && !latest.current.productId;
    if (isNew) await chooseFrom(levelAfter(catalogue, key, latest.current, settings));
  };

  const [busy, run] = useBusy();
  const save = () =>
    run(async () => {
      Keyboard.dismiss();
      if (visit.workDate !== today()) return ToastError(OLD_DAY);
      if (!catalogue.fields.length) return;
      await photosWritten(visit);
      const { sellId, guiId } = latest.current;
      const photos = (await getPhotosByGuiId(guiId, visit.shopId)).length;
      const facts = { fields: catalogue.fields, entry: latest.current, settings, photos };
      if (!(await runChecks([entryIsRight], facts, { showPlace }))) return;
      const sale = saleOf(latest.current, visit);
      if (!(await (sellId ? correctSale(sellId, sale) : SellOutInsert(sale)))) return;
      void noteEntry(visit);
      onKeep({ ...kept, sale: kept.isOn ? sale : {} });
      onClose(true);
      ToastSuccess('Đã lưu', 'Thông báo', 'top');
    });

  const leave = async () => {
    if (busy) return;
    const { isChanged, sellId, guiId } = latest.current;
    const isEntered = isChanged || (!sellId && (await getPhotosByGuiId(guiId, visit.shopId)).length > 0);
    if (isEntered && !(await confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp'))) return;
    onClose(false);
  };

  return {
    entry,
    edit,
    chooseFrom,
    chooseDay,
    catalogue,
    settings,
    visit,
    kept,
    onKeep,
    save,
    leave,
    busy,
    isOpen: !busy,
    fault,
  };
}
