import { useState } from 'react';
import { Keyboard } from 'react-native';
import { monthOf } from '@/components/calendar/monthChoice';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { recordIn } from '@/core/format/read';
import { mayDrop } from '@/core/navigation/leaving';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { sendNew } from '@/storage/send/sendNew';
import { findEntries, nameOfEntry } from './listed';
import { entriesOf, namesOf, type ShareForm, shareChecks } from './shareForm';
import { type Share, type ShareCategory, type ShareEntry, sendInstoreShareByShop } from './shareRequests';

const newForm = (): ShareForm => ({ month: monthOf(new Date()), categories: [], quantities: {}, note: null });

/** A new report of a store's month; `close` runs when the server has all of it, or the user leaves it. */
export function useShareForm({ categories }: Share, close: () => void) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { limitDate } = recordIn(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const [form, setForm] = useState(newForm);
  const [fault, showPlace] = useFault();
  const [isSending, run] = useBusy();
  const isFilled = form.categories.length > 0 || !!form.note;
  useUnsaved(isFilled);

  const end = () => {
    setForm(newForm());
    close();
  };
  const change = (changes: Partial<ShareForm>) => setForm((known) => ({ ...known, ...changes }));
  const send = async () => {
    Keyboard.dismiss();
    if (!(await runChecks(shareChecks(Number(limitDate)), form, { showPlace }))) return;
    const entries = entriesOf(form, shop);
    const sent = await sendNew<ShareEntry>({
      name: `SHARE ${shop.shopId}`,
      items: entries,
      id: (entry) => [entry.yearSelect, entry.monthSelect, entry.competitorId, entry.categoryId].join(),
      nameOf: nameOfEntry,
      find: (went) => findEntries(went, shop.shopId),
      // The day is added only here, so that an entry is recognised when it is sent again on another day.
      send: (left) => Promise.all(left.map((entry) => sendInstoreShareByShop({ ...entry, workDate: shop.auditDate }))),
    });
    if (!sent) return;
    const failed = entries.filter((entry) => !sent.some(({ isAccepted, item }) => isAccepted && item === entry));
    if (!failed.length) {
      ToastSuccess('Đã gửi các sản phẩm', 'Đã gửi', 'top');
      return end();
    }
    // Leaves out entries that were changed after they had arrived. The user has already been told about them.
    const refused = failed.filter((entry) => !sent.some(({ isFound, item }) => isFound && item === entry));
    if (refused.length) ToastError(`Các sản phẩm : ${namesOf(refused)} gửi bị lỗi`, 'Thông báo');
    // Accepted categories leave the form, so that they are not sent twice.
    change({
      categories: form.categories.filter((one) => failed.some(({ categoryId }) => categoryId === one.categoryId)),
    });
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
    leave: () => run(async () => (!isFilled || (await mayDrop())) && end()),
  };
}
