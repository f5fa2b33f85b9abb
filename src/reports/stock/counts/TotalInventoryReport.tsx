/*
 * Lets the user choose a warehouse, enter which products it carries and how many, and send that to
 * the server. The choice drives everything: it names the draft, and together with the products it
 * gives `known`, the entries that the server has. `items` joins the products with the draft's
 * value for display and sending, and edits go back into the draft through `enter`. After a
 * successful send the draft is ended, the choice dropped and the list of warehouses loaded again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { pickOne } from '@/components/pick/PickSheet';
import { EmptyState } from '@/components/view/EmptyState';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { statusOf, textOf } from '@/core/request/reply';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { removeDraft } from '@/storage/drafts/drafts';
import { useDraft } from '@/storage/drafts/useDraft';
import { GetListWarehouse, uploadTotalInventory, type Warehouse } from '@/storage/stock/inventory';
import { getAllProductStock } from '@/storage/stock/products';
import { space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { has } from '../../kit/rules/rows';
import { checksOfWarehouse } from './checks';
import type { StockItem } from './item';
import { InputStockItem } from './StockForm';
import { countsOf, draftOf, isWarehouseSent, itemsOf, linesOf, readCounts } from './warehouse';

/**
 * Which products each of the user's warehouses carries, and its stock of the own brand. It needs no visit, and the
 * phone only saves a draft.
 */
export function TotalInventoryReport({ navigation }: ScreenProps) {
  // The default keeps `warehouses` an array before the first answer, so its length can be read at
  // once.
  const { data: warehouses = [], isLoading, reload } = useLoaded(() => dataOf<Warehouse[]>(GetListWarehouse));
  const [warehouse, setWarehouse] = useState<Warehouse>();
  const { data: products } = useLoaded(getAllProductStock);
  // Stays undefined until a warehouse is chosen and the products are loaded. With an empty product
  // list it is an empty object, which is truthy, so the form appears without rows instead of
  // loading forever.
  const known = warehouse && products && countsOf(warehouse, products);
  const counts = useDraft(draftOf(warehouse), { known, read: readCounts });
  // Undefined while the draft has no value yet, which is when the loading view shows for a chosen
  // warehouse.
  const items = known && counts.value && itemsOf(products, counts.value);
  // Without a chosen warehouse there is nothing to send.
  const isSent = !warehouse || isWarehouseSent(warehouse);

  const report = useVisitReport<{ rows: readonly StockItem[] }>({
    closedBy: [],
    isSent,
    // Products without an answer on whether they are carried are left out, so a quantity alone is
    // neither checked nor sent.
    read: () => ({ rows: items?.filter(({ haveBusiness }) => has(haveBusiness)) ?? [] }),
    checks: checksOfWarehouse,
    // Without a warehouse this gives undefined and uploads nothing.
    send: async ({ rows }) =>
      warehouse &&
      uploadTotalInventory(linesOf(warehouse, rows), (reply) => {
        // On any other status the draft and the choice stay as they are, so the entries can be
        // sent again.
        if (statusOf(reply) !== 200) return ToastError(textOf(reply));
        ToastSuccess(textOf(reply));
        void counts.end();
        setWarehouse(undefined);
        // The sent mark is part of the warehouse's `listStock`, so a new list is needed before
        // `isWarehouseSent` can see it.
        return reload();
      }),
  });

  const choose = async () => {
    // With no warehouses there is nothing to pick from, so a press loads the list again.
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
    // Closing the sheet or picking the same warehouse again changes nothing.
    if (!picked || picked.wareHouseCode === warehouse?.wareHouseCode) return;
    // If the answer to a send was lost, the phone still has the draft although the server has its data.
    if (isWarehouseSent(picked)) await removeDraft(draftOf(picked));
    // Has to follow the awaited removal. Otherwise `useDraft` would get the name of the old draft
    // while it still exists.
    setWarehouse(picked);
  };
  // Gives the products that `isMeant` selects the new values and writes only those. Each written
  // entry has both fields, because the current ones are spread before `values`: with quantity 5
  // and `haveBusiness` 1, a change to `{ quanity: 7 }` writes quantity 7 and `haveBusiness` 1.
  const enter = (isMeant: (item: StockItem) => boolean, values: Partial<StockItem>) => {
    // Starts from `counts.now()`, not from the rendered `items`. Without products the list is
    // empty.
    const changed = itemsOf(products ?? [], counts.now() ?? {}).filter(isMeant);
    const next = changed.map(({ productId, quanity, haveBusiness }) => [
      productId,
      { quanity, haveBusiness, ...values },
    ]);
    void counts.write(Object.fromEntries(next));
  };
  // Without a category every product is emptied. With one, the brand has to match as well, so the
  // same category of another brand keeps its entries.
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
      {!warehouse && !isLoading && warehouses.length > 0 && <EmptyState icon="warehouse" text="Chưa chọn kho" />}
      {!isLoading && !warehouses.length && <EmptyState text="Chưa có danh sách kho" onRetry={reload} />}
      {warehouse && !items && <LoadingView isLoading title="Đang tải dữ liệu..." />}
      {warehouse && items && (
        <InputStockItem
          key={warehouse.warehouseId}
          onlyFilled
          rows={items}
          isClosed={!report.isOpen}
          clear={clear}
          form={{
            canEdit: () => report.isOpen,
            // A product id selects the row, and `values` may hold just the field that changed.
            onChange: ({ productId }, values) => enter((item) => item.productId === productId, values),
            onMark: () => {},
          }}
        />
      )}
    </ReportPage>
  );
}

const styles = StyleSheet.create({ warehouse: { paddingHorizontal: space.l, paddingTop: space.l } });
