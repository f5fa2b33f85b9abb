import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { radius, space } from '@/Themes/tokens';
import type { ShopTodoRow } from './TaskAPI';

interface Props {
  shop: ShopTodoRow;
  count: number;
  isShown: boolean;
  onPress: () => void;
}

/** A store and how many tasks it has; a press shows them. */
export function ShopHeading({ shop, count, isShown, onPress }: Props) {
  const { light, dark } = useColors();
  const { fill, ink } = shop.isColor ? filled(shop.isColor) : { fill: light, ink: dark };
  return (
    <Press aria-expanded={isShown} onPress={onPress} style={[styles.heading, { backgroundColor: fill }]}>
      <AppText style={[styles.name, { color: ink }]}>{shop.shopName}</AppText>
      <View>
        <Badge text={count} />
      </View>
      <Icon name={isShown ? 'chevron-down' : 'chevron-right'} size={14} color={ink} />
    </Press>
  );
}

const styles = StyleSheet.create({
  heading: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.s,
  },
  name: { flex: 1, fontWeight: '600' },
});
