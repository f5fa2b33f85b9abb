import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { pickOne } from '@/components/pick/PickSheet';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { GetListWarehouse, uploadTotalInventory, type Warehouse } from '@/storage/stock/inventory';
import { getAllProductStock } from '@/storage/stock/products';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { has } from '../../kit/rules/rows';
import { checksOfWarehouse } from './checks';
import type { StockItem } from './item';
import { InputStockItem } from './StockForm';
import { endDraft, isWarehouseSent, itemsOf, keepDraft, linesOf, withDraft } from './warehouse';

async function loadWarehouses() {
  let found: Warehouse[] = [];
  await GetListWarehouse((warehouses) => {
    found = warehouses;
  });
  return found;
}

/** What each warehouse of the user carries, and its stock of the own brand. It needs no visit, and goes to the server alone. */
export function TotalInventoryReport({ navigation }: ScreenProps) {
  const { data: warehouses = [], isLoading, reload } = useLoaded(loadWarehouses);
  const [warehouse, setWarehouse] = useState<Warehouse>();
  const { data: items, change } = useLoaded(
    async () => warehouse && withDraft(warehouse, itemsOf(warehouse, await getAllProductStock())),
    warehouse,
  );
  // Before one is chosen there is nothing to send.
  const isSent = !warehouse || isWarehouseSent(warehouse);
  const keep = useEffectEvent(() => items && !isSent && keepDraft(warehouse, items));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the items is kept
  useEffect(() => void keep(), [items]);

  const report = useVisitReport<{ rows: readonly StockItem[] }>({
    closedBy: [],
    isSent,
    read: () => ({ rows: items?.filter(({ haveBusiness }) => has(haveBusiness)) ?? [] }),
    checks: checksOfWarehouse,
    send: async ({ rows }) =>
      warehouse &&
      uploadTotalInventory(linesOf(warehouse, rows), (reply) => {
        if (statusOf(reply) !== 200) return ToastError(textOf(reply));
        ToastSuccess(textOf(reply));
        void endDraft(warehouse);
        setWarehouse(undefined);
        return reload();
      }),
  });

  const choose = async () => {
    if (!warehouses.length) return reload();
    const picked = await pickOne({
      title: 'Danh sách kho',
      searchFor: 'Tìm kiếm kho',
      rows: warehouses,
      id: 'wareHouseCode',
      name: 'wareHouseName',
      note: 'address',
      numbering: '. ',
      chosen: [warehouse?.wareHouseCode],
    });
    if (picked && picked.wareHouseCode !== warehouse?.wareHouseCode) setWarehouse(picked);
  };
  const enter = (isMeant: (item: StockItem) => boolean, values: Partial<StockItem>) =>
    change((all) => all.map((item) => (isMeant(item) ? { ...item, ...values } : item)));
  const clear = async (category?: StockItem) =>
    enter(
      ({ categoryId, divisionId }) =>
        !category || (categoryId === category.categoryId && divisionId === category.divisionId),
      { quanity: null, haveBusiness: null },
    );
  return (
    <ReportPage navigation={navigation} report={report}>
      <View style={styles.warehouse}>
        <ChosenField
          icon="warehouse"
          text={warehouse?.wareHouseName}
          hint="Kho"
          isOpen={!report.busy}
          isLoading={isLoading}
          onPress={choose}
        />
      </View>
      {warehouse && !items && <LoadingView isLoading title="Đang tải dữ liệu..." />}
      {warehouse && items && (
        <InputStockItem
          key={warehouse.warehouseId}
          onlyFilled
          rows={items}
          isClosed={!report.isOpen}
          clear={clear}
          form={{
            isOpen: () => report.isOpen,
            onChange: ({ productId }, values) => enter((item) => item.productId === productId, values),
            onMark: () => {},
          }}
        />
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({ warehouse: { paddingHorizontal: space.l, paddingTop: space.l } });
