import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import { displayPhotoType } from '@/storage/display/photoType';
import type { DisplayedProduct } from '@/storage/display/products';
import { space } from '@/Themes/tokens';
import { type Photographed, useCategoryPhotos } from '../../kit/photoGroups/useCategoryPhotos';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { ProductNotes } from '../../kit/productForm/ProductNotes';
import { type BrandSettings, leastPrice } from './settings';

interface Props {
  item: DisplayedProduct;
  index: number;
  lstReport: BrandSettings;
  /** No photo is taken any more. */
  isClosed: boolean;
}

const quantity = { id: 1, name: 'Số lượng', displayType: 'quanity' };
const stock = { id: 2, name: 'Tồn kho', displayType: 'quantityStock' };
const price = { id: 3, name: 'Giá', displayType: 'price' };
const notes = [{ name: 'Ghi chú', noteType: 'productComment' }];

function priceRule(settings: BrandSettings) {
  const min = leastPrice(settings);
  const low = { text: `Nhập giá không được nhỏ hơn ${min}`, title: 'Lỗi' };
  return { min, step: min, texts: { low, odd: { text: 'Nhập giá không được lẻ', title: 'lỗi' } } };
}

/** A product with the numbers, the note and the photos that the report asks for. */
export function DisplayProductRow({ item, index, lstReport, isClosed }: Props) {
  const { isUseStock, placeholderStock, isConstraintPrice, photoBySKU, isNoteBySKU } = lstReport;
  const hasStock = Number(isUseStock) > 0;
  const fields = (
    <View style={[styles.fields, !hasStock && styles.beside]}>
      <ProductField
        row={item}
        input={quantity}
        index={index}
        placeholder={item.unit || 'Số lượng'}
        style={styles.field}
      />
      {hasStock && (
        <ProductField row={item} input={stock} placeholder={placeholderStock || 'Số lượng'} style={styles.field} />
      )}
      {![3, 4].includes(Number(isConstraintPrice)) && (
        <ProductField row={item} input={price} rule={priceRule(lstReport)} style={[styles.field, styles.price]} />
      )}
    </View>
  );
  return (
    <ProductCard row={item} index={index} beside={!hasStock && fields}>
      {hasStock && fields}
      {isOn(photoBySKU) && (
        <ProductPhotos
          category={displayPhotoType(item.division ?? '', item.categoryName, item.productId)}
          by="is"
          hasLibrary={isOn(lstReport.isAlbum)}
          isClosed={isClosed}
        />
      )}
      {isOn(isNoteBySKU) && <ProductNotes row={item} notes={notes} />}
    </ProductCard>
  );
}

function ProductPhotos({ isClosed, ...of }: Photographed & { isClosed: boolean }) {
  const { count, add } = useCategoryPhotos(of);
  return <Button kind="quiet" icon="camera" title={`Hình sản phẩm (${count})`} disabled={isClosed} onPress={add} />;
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: space.s },
  beside: { width: 192 },
  field: { flex: 1 },
  price: { flex: 2 },
});
