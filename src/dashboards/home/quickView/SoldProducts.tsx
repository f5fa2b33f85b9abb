/*
 * Shows a list of sold products in a full sheet. Callers use `showSoldProducts` with the products
 * as payload; the sheet then draws one numbered row for each.
 */
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';

/**
 * Any field may be missing, so the row has to cope with an empty product.
 */
export interface SoldProduct {
  category?: Cell;
  productName?: Cell;
  imei?: Cell;
  moreinfo?: Cell;
}

const ProductSheet = ({ payload: products }: SheetProps<readonly SoldProduct[]>) => (
  <>
    <SheetTitle>Chi tiết</SheetTitle>
    <GroupedList rows={products} renderRow={(product, index) => <Product product={product} index={index + 1} />} />
  </>
);

/**
 * The caller adds one to the list position, so `index` counts from 1. Missing parts become empty
 * text instead of "undefined", but the word "imei" stays: the second product with only the name A
 * and imei 123 reads "2)  A imei 123".
 */
function Product({ product, index }: { product: SoldProduct; index: number }) {
  const { grayLight, greylight } = useColors();
  const { category, productName, imei, moreinfo } = product;
  return (
    <View style={[styles.product, { borderColor: grayLight }]}>
      <AppText style={styles.name}>{`${index}) ${category ?? ''} ${productName ?? ''} imei ${imei ?? ''}`}</AppText>
      {!!moreinfo && <AppText style={[styles.small, { color: greylight }]}>{moreinfo}</AppText>}
    </View>
  );
}

/**
 * Registered once, when the module is loaded; the returned function is what opens the sheet.
 */
export const showSoldProducts = registerSheet('details', ProductSheet, { full: true });

const styles = StyleSheet.create({
  product: { paddingHorizontal: space.l, paddingVertical: space.m, borderBottomWidth: 1 },
  name: { fontSize: font.small, fontWeight: '700' },
  small: { fontSize: font.small },
});
