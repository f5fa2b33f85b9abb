import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { pickSeveral } from '@/components/pick/PickSheet';
import { useColors } from '@/core/state/store';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import type { MoreProduct } from '@/storage/visitRows/addedProducts';
import { touch } from '@/Themes/tokens';

// Products that the user finds in a store besides those with a target.

/** Asks which of the products to add. */
export async function pickProducts<Row extends MoreProduct>(rows: readonly Row[]) {
  const chosen = await pickSeveral({
    title: 'Sản phẩm ngoài danh sách',
    searchFor: 'Nhập mã sản phẩm ngoài danh sách',
    rows,
    id: 'productId',
    name: 'productName',
    note: 'categoryName',
    code: 'productCode',
  });
  return chosen?.map((product) => ({ ...product, addMore: true })) ?? [];
}

/** Puts products that the user has added before those with a target. */
export const addedFirst = <Row extends { addMore: number | null }>(rows: readonly Row[]) =>
  rows.toSorted((a, b) => Number(b.addMore ?? 0) - Number(a.addMore ?? 0));

export function RemoveProduct({ onPress }: { onPress: () => unknown }) {
  const { danger } = useColors();
  return (
    <Press aria-label="Bỏ sản phẩm" onPress={() => removeOne(onPress)} style={styles.remove}>
      <Icon name="minus-circle" size={20} color={danger} />
    </Press>
  );
}

const styles = StyleSheet.create({
  remove: { minWidth: touch, minHeight: touch, alignItems: 'center', justifyContent: 'center' },
});
