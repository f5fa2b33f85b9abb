import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { type CatalogueRow, type CategoryCount, getCategoryProducts } from '@/storage/queries/catalogue';
import { font, radius, shadow, space } from '@/Themes/tokens';

function ProductSheet({ payload: category, close }: SheetProps<CategoryCount>) {
  const { height } = useWindowDimensions();
  const { danger, white } = useColors();
  const [products, setProducts] = useState<CatalogueRow[]>();
  const [search, setSearch] = useState('');

  useEffect(() => {
    void getCategoryProducts(category).then(setProducts);
  }, [category]);

  return (
    <View style={styles.sheet}>
      <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={setSearch} containerStyle={styles.search} />
      {products && (
        <GroupedList
          rows={products}
          search={search}
          searchIn={['words']}
          empty="Không tìm thấy sản phẩm"
          renderRow={(product, index) => <ProductRow product={product} index={index + 1} />}
          footer={<View style={{ height: height / 10 }} />}
        />
      )}
      <Press aria-label="Đóng" onPress={() => close()} style={[styles.close, { backgroundColor: danger }]}>
        <Icon name="close" size={22} color={white} />
      </Press>
    </View>
  );
}

function ProductRow({ product, index }: { product: CatalogueRow; index: number }) {
  const { greylight, grayLight } = useColors();
  const { productName, productCode, subCategory, segment, price } = product;
  const faint = [styles.detail, { color: greylight }];
  return (
    <View style={[styles.row, { borderColor: grayLight }]}>
      <View style={styles.texts}>
        <AppText style={styles.name}>{`${index}. ${productName ?? ''}`}</AppText>
        <AppText style={faint}>{productCode}</AppText>
        <AppText style={faint}>{`${subCategory ?? ''} ${segment ?? ''}`.trim()}</AppText>
      </View>
      <AppText style={styles.price}>{formatNumber(price, ',') || '0'}</AppText>
    </View>
  );
}

export const showProducts = registerSheet('sheetProduct', ProductSheet, { full: true });

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  search: { marginHorizontal: space.l, marginBottom: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
  detail: { fontSize: font.small },
  price: { fontVariant: ['tabular-nums'] },
  close: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: space.l,
    width: 52,
    height: 52,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.raised,
  },
});
