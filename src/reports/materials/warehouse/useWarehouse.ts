import { useState } from 'react';
import { pickOne } from '@/components/pick/PickSheet';
import { groupedBy } from '@/core/format/lists';
import { someIn } from '@/core/format/read';
import { plainFinder } from '@/core/format/text';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { useUnsaved } from '@/core/view/unsaved';
import { usePeriodData } from '@/core/view/usePeriodData';
import { getWarehouseStock, type POPStockRow } from '@/storage/materials/warehouse';
import { functionOf, type StockParams, type Warehouse } from './functions';

interface Stock {
  rows: readonly POPStockRow[];
  /** There are entries that the server does not have. */
  isChanged: boolean;
}

/** The stock of one warehouse at a time, with what is entered of it. */
export function useWarehouse(params: StockParams) {
  const { of, onlyShort } = functionOf(params);
  const warehouses = (of && someIn<Warehouse>(params.wareHouseList)) ?? [];
  const [index, setIndex] = useState(0);
  /** The text filters the material until the user opens a group. */
  const [search, setSearch] = useState({ text: '', counts: false });
  const showGroup = () => setSearch(({ text }) => ({ text, counts: false }));

  const stock = usePeriodData<Warehouse, Stock>({
    initialPeriod: warehouses[0] ?? { WareHouseId: params.wareHouseId, WareHouseName: '' },
    load: async ({ WareHouseId }) => {
      if (!(await checkNetwork())) throw new Error(noNetwork);
      const rows = await getWarehouseStock(WareHouseId, onlyShort);
      if (rows) showGroup();
      return rows && { rows, isChanged: false };
    },
    onError: plainAlert,
  });
  const { rows = [], isChanged = false } = stock.data ?? {};
  useUnsaved(isChanged);

  const named = rows.filter(({ groupName }) => groupName);
  const finds = plainFinder(search.text);
  const found = search.counts && named.filter(({ popName }) => finds(popName));
  const pick = async ({ WareHouseId }: Warehouse) => {
    const picked = await pickOne({
      title: 'Chọn kho',
      rows: warehouses,
      id: 'WareHouseId',
      name: 'WareHouseName',
      chosen: [WareHouseId],
    });
    // Choosing the same warehouse again keeps the entries.
    return picked?.WareHouseId === WareHouseId ? undefined : picked;
  };
  return {
    ...stock,
    rows,
    warehouse: stock.period,
    choose: of === 'chosen' && warehouses.length > 0 ? () => stock.choose(pick) : undefined,
    /** During a search, every tab shows what was found in all groups. */
    tabs: [...groupedBy(named, 'groupName')].map(([name, own]) => ({ key: name, title: name, rows: found || own })),
    index,
    openTab: (next: number) => {
      setIndex(next);
      showGroup();
    },
    search: search.text,
    find: (text: string) => setSearch({ text, counts: true }),
    showGroup,
    edit: ({ popId }: POPStockRow, values: Partial<POPStockRow>) =>
      stock.change(({ rows }) => ({
        rows: rows.map((row) => (row.popId === popId ? { ...row, ...values } : row)),
        isChanged: true,
      })),
    /** Called once the server has the entries. `values` replaces those of every row. */
    settle: (values: Partial<POPStockRow> = {}) =>
      stock.change(({ rows }) => ({ rows: rows.map((row) => ({ ...row, ...values })), isChanged: false })),
  };
}
