import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { _competitorId } from '@/editions/config';
import { space, touch } from '@/Themes/tokens';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { useRowForm } from '../../kit/productForm/rowForm';
import type { StockItem } from './item';

interface Props {
  item: StockItem;
  index: number;
}

const stock = { id: 1, name: 'Tồn kho', displayType: 'quanity' };

const Count = ({ item, index }: Props) => (
  <ProductField row={item} input={stock} index={index} style={{ width: 110 }} />
);

/** A product with its count. */
export const CountedItem = ({ item, index }: Props) => (
  <ProductCard row={item} index={index} beside={<Count item={item} index={index} />} />
);

const choices = [
  { value: 1, title: 'Có kinh doanh', color: 'success' },
  { value: 0, title: 'Không kinh doanh', color: 'red' },
] as const;

/** A product, with the choice whether it is carried. A carried product of the own brand also has a count. */
export function RenderItemData({ item, index }: Props) {
  const colors = useColors();
  const { onChange, canEdit } = useRowForm();
  const choose = (value: number) => {
    const haveBusiness = item.haveBusiness === value ? null : value;
    onChange(item, haveBusiness === 1 ? { haveBusiness } : { haveBusiness, quanity: null });
  };
  const isCounted = item.divisionId === _competitorId && item.haveBusiness === 1;
  return (
    <ProductCard row={item} index={index} beside={isCounted && <Count item={item} index={index} />}>
      <View style={styles.choices}>
        {choices.map(({ value, title, color }) => {
          const isChosen = item.haveBusiness === value;
          return (
            <Press
              key={value}
              role="checkbox"
              aria-checked={isChosen}
              disabled={!canEdit(item)}
              onPress={() => choose(value)}
              style={styles.choice}
            >
              <Icon
                type="ionicon"
                name={isChosen ? 'checkbox' : 'square-outline'}
                size={22}
                color={isChosen ? colors[color] : colors.greylight}
              />
              <AppText>{title}</AppText>
            </Press>
          );
        })}
      </View>
    </ProductCard>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l },
  choice: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
});
