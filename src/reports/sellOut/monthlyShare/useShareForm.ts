import { useState } from 'react';
import { Keyboard } from 'react-native';
import { monthOf } from '@/components/calendar/monthChoice';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { holding, useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { entriesOf, namesOf, type ShareForm, shareChecks } from './shareForm';
import { type Share, type ShareCategory, sendInstoreShareByShop } from './shareRequests';

/** A new report of a store's month; `done` runs when the server has all of it. */
export function useShareForm({ categories }: Share, done: () => void) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { limitDate } = recordIn(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const [form, setForm] = useState<ShareForm>(() => ({
    month: monthOf(new Date()),
    categories: [],
    quantities: {},
    note: null,
  }));
  const [fault, showPlace] = useFault();
  const [isSending, run] = useBusy();
  useUnsaved(form.categories.length > 0);

  const change = (changes: Partial<ShareForm>) => setForm((known) => ({ ...known, ...changes }));
  const send = async () => {
    Keyboard.dismiss();
    if (!(await runChecks(shareChecks(Number(limitDate)), form, { showPlace }))) return;
    const entries = entriesOf(form, shop);
    const sent = await holding(Promise.all(entries.map(sendInstoreShareByShop)));
    const failed = form.categories.filter((_, place) => !sent[place]);
    if (!failed.length) {
      ToastSuccess('Đã gửi các sản phẩm', 'Đã gửi', 'top');
      return done();
    }
    ToastError(`Các sản phẩm : ${namesOf(failed)} gửi bị lỗi`, 'Thông báo');
    // What the server has does not go twice; the rest waits for another try.
    change({ categories: failed });
  };
  return {
    form,
    change,
    fault,
    isSending,
    toggle(category: ShareCategory) {
      const isChosen = form.categories.includes(category);
      change({
        categories: categories.filter((one) => (one === category ? !isChosen : form.categories.includes(one))),
      });
    },
    setQuantity: ({ categoryId }: ShareCategory, quantity: number | null) =>
      change({ quantities: { ...form.quantities, [categoryId]: quantity } }),
    send: () => run(send),
  };
}
