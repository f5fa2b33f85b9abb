import { useState } from 'react';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { usePeriodData } from '@/core/view/usePeriodData';
import { GetListSelloutVerify } from '@/storage/sellOut/verification';
import type { Invoice, Tab } from './invoice';

interface Month {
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

/** The invoices of a month, in the tabs of their states. Corrections are on the screen alone until they are sent. */
export function useInvoices() {
  const months = usePeriodData<MonthChoice, Month>({
    load,
    initialPeriod: monthOf(new Date()),
    onError: (text) => ToastError(text, 'Lỗi', 'top'),
    hasEntries,
  });
  const isChanged = !!months.data && hasEntries(months.data);
  const [chosen, open] = useState<number>();
  const { tabs = [], invoices = [] } = months.data ?? {};
  const tab = tabs.find(({ id }) => id === chosen) ?? tabs[0];
  return {
    ...months,
    isChanged,
    tabs: tabs.map((one) => ({ ...one, count: invoices.filter(({ status }) => status === one.id).length })),
    tab,
    open,
    shown: invoices.filter(({ status }) => status === tab?.id),
    put: (changed: Invoice) =>
      months.change((month) => ({
        ...month,
        invoices: month.invoices.map((one) => (one.detailId === changed.detailId ? changed : one)),
      })),
  };
}
