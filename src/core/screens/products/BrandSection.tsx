import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { CategoryCount } from '@/storage/queries/catalogue';
import { colorList } from '@/Themes/colors';
import { font, radius, space } from '@/Themes/tokens';
import type { Brand } from './brands';

interface Props {
  brand: Brand;
  onPress: (category: CategoryCount) => void;
}

export function BrandSection({ brand, onPress }: Props) {
  const { greylight } = useColors();
  return (
    <Card style={styles.section}>
      <View style={styles.heading}>
        <AppText role="heading" style={styles.name}>
          {brand.name.toUpperCase()}
        </AppText>
        <AppText style={[styles.count, { color: greylight }]}>{brand.count}</AppText>
      </View>
      <View style={styles.grid}>
        {brand.categories.map((category, index) => (
          <CategoryTile
            key={category.categoryId}
            name={category.categoryName || 'N/A'}
            count={category.count}
            color={colorList[index]}
            onPress={() => onPress(category)}
          />
        ))}
      </View>
    </Card>
  );
}

interface TileProps {
  name: string;
  count: number;
  /** By default the edition's colour. */
  color?: string;
  onPress: () => void;
}

function CategoryTile({ name, count, color, onPress }: TileProps) {
  const { primary } = useColors();
  const { fill, ink } = filled(color ?? primary);
  return (
    <Press onPress={onPress} style={styles.tile}>
      <View style={[styles.disc, { backgroundColor: fill }]}>
        <AppText style={[styles.number, { color: ink }]} numberOfLines={1} adjustsFontSizeToFit>
          {count}
        </AppText>
      </View>
      <AppText style={styles.category} numberOfLines={2}>
        {name}
      </AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: space.l, marginTop: space.m },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: space.s },
  name: { fontSize: font.title, fontWeight: '700' },
  count: { fontSize: font.small },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '33.33%', alignItems: 'center', gap: space.xs, paddingVertical: space.s, paddingHorizontal: space.xs },
  disc: {
    width: 64,
    height: 64,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
  },
  number: { fontSize: font.title, fontWeight: '700' },
  category: { fontSize: font.small, lineHeight: 18, textAlign: 'center' },
});
