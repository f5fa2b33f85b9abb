import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { usePeriodData } from '@/core/view/usePeriodData';
import { GetListSelloutVerify } from '@/storage/sellOut/verification';
import type { Invoice, Tab } from './invoice';

export interface Month {
  tabs: Tab[];
  invoices: Invoice[];
}

async function load({ month, year }: MonthChoice): Promise<Month | undefined> {
  const reply = await GetListSelloutVerify(Number(month), Number(year));
  if (!reply) return;
  if (statusOf(reply) !== 200) throw new Error(`Lỗi kết nối hệ thống : ${textOf(reply)}`);
  const invoices = listIn<Invoice>(reply.data) ?? [];
  return { tabs: listIn<Tab>(invoices[0]?.masterList) ?? [], invoices };
}

const hasEntries = ({ invoices }: Month) => invoices.some(({ isChanged }) => isChanged);

/** The invoices of a month. Corrections are only in memory until they are sent. */
export function useInvoices() {
  const months = usePeriodData<MonthChoice, Month>({
    load,
    initialPeriod: monthOf(new Date()),
    onError: (text) => ToastError(text, 'Lỗi', 'top'),
    hasEntries,
  });
  return {
    ...months,
    isChanged: !!months.data && hasEntries(months.data),
    put: (changed: Invoice) =>
      months.change((month) => ({
        ...month,
        invoices: month.invoices.map((one) => (one.detailId === changed.detailId ? changed : one)),
      })),
  };
}
