import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { phrase } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import type { PricedProduct } from '@/storage/prices/promotionPrices';
import { space } from '@/Themes/tokens';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { useRowForm } from '../../kit/productForm/rowForm';
import { isShortNote } from '../../kit/rules/entries';
import { askForKind } from './KindSheet';
import { isGift, kinds, ruleOf, shortGift } from './rules';

const prices = [
  { id: 1, name: 'Niêm yết', displayType: 'retailPrice', mark: 'retailError' },
  { id: 2, name: 'Khuyến mãi', displayType: 'discountPrice', mark: 'discountError' },
] as const;

/** A product with its listed price and its promotion. */
export function RenderItemProduct({ row, index }: { row: PricedProduct; index: number }) {
  const { onChange, canEdit } = useRowForm();
  const { promotionType, giftName, productName } = row;
  const chooseKind = async () => {
    const pressed = await askForKind(promotionType);
    if (!pressed) return;
    onChange(row, {
      promotionType: pressed === promotionType ? 0 : pressed,
      ...(pressed === kinds[0].id && { giftName: '' }),
    });
  };
  const writeGift = (text: string) => onChange(row, { giftName: text });
  const leaveGift = (text: string) => {
    if (!isShortNote(text.replaceAll(' ', ''))) return;
    ToastError(shortGift, 'lỗi', 'top');
    writeGift('');
  };
  return (
    <ProductCard row={row} index={index}>
      <Labelled name="promotionType" answer={promotionType}>
        <ChosenField
          label={phrase`Loại khuyến mãi ${productName}`}
          text={kinds.find(({ id }) => id === promotionType)?.name}
          hint="--chọn--"
          isOpen={canEdit(row)}
          onPress={chooseKind}
        />
      </Labelled>
      <View style={styles.line}>
        {prices.map(({ mark, ...input }) => (
          <ProductField
            key={input.id}
            row={row}
            input={input}
            mark={mark}
            rule={ruleOf(row, input.displayType)}
            placeholder={input.name}
            style={styles.field}
          />
        ))}
      </View>
      {isGift(row) && (
        <FormGroup
          key={row.productId}
          name="giftName"
          multiline
          numberOfLines={3}
          placeholder="Tên quà"
          editable={canEdit(row)}
          value={giftName ?? ''}
          handleChangeForm={writeGift}
          onEndEditing={leaveGift}
        />
      )}
    </ProductCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  field: { flex: 1 },
});
