/*
 * Draws one product with a tick, a quantity and, depending on the settings, a price and a place.
 * Values go back through the form that surrounds the row: onChange takes the chosen place, and
 * onMark takes the tick and the opening of the list of places. The component has no state of its
 * own, so what it shows follows from `item`.
 */
import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { isOn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import type { DisplayedProduct } from '@/storage/display/products';
import type { ListRow } from '@/storage/queries/masterLists';
import { space, touch } from '@/Themes/tokens';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { useRowForm } from '../../kit/productForm/rowForm';
import { isPositive } from '../../kit/rules/rows';
import type { DisplaySettings } from '../frame/settings';
import { price, quantity } from './parts';

interface Props {
  /**
   * `isShowArea` tells whether the list of places is open under this row.
   */
  item: DisplayedProduct & { isShowArea?: boolean };
  index: number;
  lstReport: DisplaySettings;
  /** The places in a store. */
  listMaster: readonly ListRow[];
  /** Marks rows whose tick and quantity disagree. */
  isFilterCheck: boolean;
}

const refusal = (text: string) => ({ text, title: 'Thông báo' });
const texts = { low: refusal('Nhập giá không được nhỏ 10.000'), odd: refusal('Nhập giá không được lẻ') };
/**
 * With these limits 12,000 is accepted, 9,000 is too low, and 12,500 is refused because it is not
 * a multiple of 1,000.
 */
const priceRule = { min: 10_000, step: 1000, texts };

/** A product with its quantity, and the price and the place in the store that the report asks for. */
export function RenderItemData({ item, index, lstReport, listMaster, isFilterCheck }: Props) {
  const { success, dark } = useColors();
  const { onChange, onMark, canEdit } = useRowForm();
  // Kind 2 shows the price with the place button below, 3 the place button instead of the price,
  // and 4 neither of them. Any other value shows the price alone. That includes a missing setting,
  // which becomes 0 or NaN.
  const kind = Number(lstReport.isConstraintPrice);
  const isTicked = isOn(item.isCheck);
  // The place is stored as JSON text, so it has to be parsed before its id and name can be used.
  const area = recordIn<ListRow>(item.displayArea);
  // Pressing the chosen place again clears it to null and leaves the list open for another choice.
  // Pressing a different one stores it and closes the list.
  const choose = (place: ListRow) => {
    const isSame = place.id === area?.id;
    onChange(item, { displayArea: isSame ? null : JSON.stringify(place) });
    if (!isSame) onMark(item, { isShowArea: false });
  };
  const areaButton = (
    <Button
      kind="quiet"
      icon="map-marker-alt"
      title={area?.name ?? 'Chọn vị trí'}
      disabled={!canEdit(item)}
      onPress={() => onMark(item, { isShowArea: !item.isShowArea })}
    />
  );
  // A null isCheck is never odd, as nobody has ticked or unticked the row. Otherwise the tick must
  // agree with the quantity: isCheck 1 with quantity 0 is odd, and so is isCheck 0 with quantity
  // 3.
  return (
    <ProductCard
      row={item}
      index={index}
      isOdd={isFilterCheck && item.isCheck !== null && isTicked !== isPositive(item.quanity)}
      before={
        <Press
          role="checkbox"
          aria-label={phrase`Đánh dấu ${item.productName}`}
          aria-checked={isTicked}
          onPress={() => onMark(item, { isCheck: isTicked ? 0 : 1 })}
          style={styles.tick}
        >
          <Icon
            type="ionicon"
            name={isTicked ? 'checkbox' : 'square-outline'}
            size={24}
            color={isTicked ? success : dark}
          />
        </Press>
      }
    >
      <View style={styles.fields}>
        <ProductField row={item} input={quantity} index={index} style={styles.quantity} />
        {kind !== 3 && kind !== 4 && <ProductField row={item} input={price} rule={priceRule} style={styles.price} />}
        {kind === 3 && areaButton}
      </View>
      {kind === 2 && areaButton}
      {item.isShowArea && canEdit(item) && (
        <View style={styles.areas}>
          {listMaster.map((place) => (
            <Pill key={place.id} text={place.name} chosen={place.id === area?.id} onPress={() => choose(place)} />
          ))}
        </View>
      )}
    </ProductCard>
  );
}

const styles = StyleSheet.create({
  tick: { minWidth: touch, minHeight: touch, justifyContent: 'center' },
  fields: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
  quantity: { flex: 2, maxWidth: 160 },
  price: { flex: 3 },
  areas: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
