import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { storeKmOf } from '../../parts/distance';
import { PointList } from '../../parts/PointList';
import type { Terms } from '../costs';

interface Props {
  terms: Terms;
  onPress: () => void;
}

/** Lists the points with their details. A press opens their fields. */
export function WayPanel({ terms: { trip, quota, edition }, onPress }: Props) {
  const { accent } = useColors();
  return (
    <Card onPress={onPress}>
      <View style={styles.head}>
        <AppText style={styles.title}>Thông tin chặng đường</AppText>
        <Icon name="pen" size={16} color={accent} />
      </View>
      <PointList
        isFull
        points={trip.provinceList ?? []}
        storeKm={edition.costs === 'ofTrip' ? storeKmOf(quota) : undefined}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1, fontWeight: '700' },
});
