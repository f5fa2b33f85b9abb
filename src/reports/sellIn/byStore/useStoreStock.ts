import { Keyboard } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { isValid } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { dataOf } from '@/core/request/dataOf';
import { holding, useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import { GetListInventory, type InventoryRow, UploadInventoryByEmployee } from '@/storage/stock/inventory';
import { has } from '../../kit/rules/rows';
import type { StockOf } from './StockFilter';

interface Tab {
  tabId: number;
  tabName: string;
}

export type StockRow = InventoryRow & { stock: number | null };

export interface Stock {
  rows: readonly StockRow[];
  tabs: readonly Tab[];
  /** There are unsent corrections. */
  isChanged: boolean;
}

async function load({ store, day }: StockOf): Promise<Stock | undefined> {
  const filter = { ShopId: store?.id ?? 0, WorkDate: Number(day.replaceAll('-', '')) };
  const found = await dataOf<InventoryRow[]>((onData) => GetListInventory(filter, onData));
  const rows = found?.map((row, indexMain) => ({
    ...row,
    indexMain,
    stock: has(row.stock) ? Number(row.stock) : null,
  }));
  return rows && { rows, tabs: listIn<Tab>(rows[0]?.tabData) ?? [], isChanged: false };
}

/** The stock of a store from the server. Corrections are only in memory until they are sent. */
export function useStoreStock() {
  const { data, change, ...stock } = usePeriodData<StockOf, Stock>({
    load,
    initialPeriod: { day: todayText() },
    hasEntries: ({ isChanged }) => isChanged,
  });
  const [busy, run] = useBusy();
  useUnsaved(!!data?.isChanged);

  const enter = ({ indexMain }: StockRow, stock: number | null) =>
    change((known) => ({
      ...known,
      rows: known.rows.map((row) => (row.indexMain === indexMain ? { ...row, stock } : row)),
      isChanged: true,
    }));
  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      const lines = data?.rows
        .filter(({ stock }) => isValid(stock))
        .map(({ shopId, workDate, productId, stock }) => ({
          ShopId: shopId,
          WorkDate: workDate,
          ProductId: productId,
          Stock: Number(stock),
        }));
      const sent = UploadInventoryByEmployee(JSON.stringify(lines ?? []), (text, isAccepted) => {
        if (!isAccepted) return alertError(text);
        alertNotify(text);
        change((known) => ({ ...known, isChanged: false }));
      });
      await holding(sent);
    });
  return { ...stock, data, enter, send, busy };
}
